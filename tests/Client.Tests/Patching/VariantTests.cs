/*
 * Checks which variant of a file is chosen and how region, language and voice make up the list of
 * variants. The content tags and the ignore list are static, so Dispose clears both.
 */
using static Veltrane.Client.ZVM_NATIONAL_CODE;

namespace Veltrane.Client.Tests;

public sealed class VariantTests : IDisposable
{
    public void Dispose()
    {
        ZVMContentsVersionManager.Drop();
        ZVCConnectionInfo.IgnoreVariantList.Clear();
    }

    /// <summary>
    /// Variants are listed from the dearest down, and the order of the files does not matter. With
    /// "eng kor", b.eng beats b.kor; with "jpn" neither fits and the file drops out. Under
    /// ASSET_RAW the variant is a suffix such as _KOR, a plain name counts as "asset", and "_film"
    /// is just part of the name.
    /// </summary>
    [Theory]
    [InlineData("b.kor b.eng", "eng kor", "b.eng")]
    [InlineData("b.eng b.kor", "eng kor", "b.eng")]
    [InlineData("b.kor b.eng", "kor", "b.kor")]
    [InlineData("b.kor b.eng", "jpn", "")]
    [InlineData("b b. c.asset", "jpn", "b b.")]
    [InlineData("ASSET_RAW/x_KOR.bytes ASSET_RAW/x.bytes", "kor asset", "ASSET_RAW/x_KOR.bytes")]
    [InlineData("ASSET_RAW/x_KOR.bytes ASSET_RAW/x.bytes ASSET_RAW/new_film.mp4", "eng asset", "ASSET_RAW/new_film.mp4 ASSET_RAW/x.bytes")]
    [InlineData("b.gbl c.kor", "gbl kor", "c.kor")]
    public void Each_file_comes_once_in_the_dearest_variant(string files, string variants, string wanted)
    {
        // "gbl" is ignored in every row, which is why b.gbl goes although the variants name it.
        ZVCConnectionInfo.IgnoreVariantList.Add("gbl");
        var manifest = new ZVCPatchInfo();
        foreach (var name in files.Split(' '))
        {
            manifest.m_dicPatchInfo.Add(name, new ZVCPatchInfo.PatchFileInfo(name, "", 0));
        }

        var filtered = manifest.FilterByVariants([.. variants.Split(' ')]);
        Assert.Equal(wanted, string.Join(' ', filtered.m_dicPatchInfo.Keys.Order(StringComparer.Ordinal)));
    }

    [Fact]
    public void Region_language_and_voice_decide_the_variants()
    {
        ZVMContentsVersionManager.Drop();
        ZVMContentsVersionManager.AddTag("SEA");

        Assert.Equal(["psea", "vtn2", "vjpn", "asset"], ZVCLocalization.GetVariants(NNC_VIETNAM2, ZVC_VOICE_CODE.NVC_JPN));
        // NNC_END adds no language entry, and the undefined voice 9 falls back to vkor.
        Assert.Equal(["psea", "vkor", "asset"], ZVCLocalization.GetVariants(NNC_END, (ZVC_VOICE_CODE)9));
    }

    [Fact]
    public void Players_choose_among_the_languages_that_the_server_names()
    {
        ZVMContentsVersionManager.Drop();
        ZVMContentsVersionManager.AddTag("LANGUAGE_ENG");
        ZVMContentsVersionManager.AddTag("LANGUAGE_JPN");

        // Japanese comes first although its tag was added last, so the order does not follow the
        // tags.
        Assert.Equal([NNC_JAPAN, NNC_ENG], ZVCLocalization.GetSelectLanguageSet());
    }
}
