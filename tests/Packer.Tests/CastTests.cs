/*
 * Packs a tiny content folder, written by the constructor, and checks which bundles change with
 * one person and what findings a mistake in a person's file gives. Tests replace sample files
 * through the indexer, by path, and then call Pack. The last test needs no packing: it loads a
 * figure from the repository's own content and steps its run.
 */
using System.Numerics;

namespace Veltrane.Packer.Tests;

public sealed class CastTests : IDisposable
{
    static readonly string OwnContent = Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content");

    readonly SampleContent sample = new();

    public CastTests()
    {
        sample["texts/core.tsv"] = "SI_START\tStart\t시작\n";
        sample["people/ab_figure/ILLUSTRATION.xml"] = File.ReadAllText(Path.Combine(OwnContent, "people/ab_figure/ILLUSTRATION.xml"));
        sample["people/parts/shared.xml"] = """<Parts><Colors coat="#F00" rim="#FFF"/><part id="body" dots="0 0 50"/></Parts>""";
        sample["people/cast/ANN.xml"] = "<Person><Illustration><body/></Illustration></Person>";
        // BEN draws nothing himself: the body comes from ANN through "like", and the shared red
        // coat becomes blue.
        sample["people/cast/BEN.xml"] = """<Person like="ANN"><Colors coat="#00F"/></Person>""";
    }

    public void Dispose() => sample.Dispose();

    [Fact]
    public void A_changed_person_is_packed_anew_and_the_others_are_not()
    {
        var first = sample.Pack();
        Assert.Empty(first.Findings);
        // Held in memory before the second packing, so that nothing written later can alter what
        // is compared.
        var before = Bundles(first);

        sample["people/cast/BEN.xml"] = """<Person like="ANN"><Colors coat="#00FF00"/></Person>""";
        var after = Bundles(sample.Pack());

        // True means equal bytes. ANN stays as she was; BEN's own bundle and the common one with
        // the face cards must differ.
        Assert.Equal([true, false, false], before.Zip(after, static (one, other) => one.SequenceEqual(other)));

        static List<byte[]> Bundles(PackResult result) =>
            [
                .. "ab_unit_illust_ann ab_unit_illust_ben ab_unit_face_card"
                    .Split(' ')
                    .Select(name => File.ReadAllBytes(Path.Combine(result.Folder, name))),
            ];
    }

    [Theory]
    [InlineData("<nose/>", "BEN has no part nose")]
    [InlineData("<body c=\"mauve\"/>", "BEN has no colour \"mauve\"")]
    [InlineData("<part cuts=\"1 2 3\"/>", "should be 7 numbers")]
    [InlineData("<g id=\"loop\"><loop/></g>", "BEN has no part loop")]
    [InlineData("<body at=1/>", "unexpected token")]
    public void Mistakes_name_file_and_line(string drawing, string message)
    {
        sample["people/cast/BEN.xml"] = $"<Person><Illustration>\n{drawing}\n</Illustration></Person>";

        var finding = Assert.Single(sample.Pack().Findings, finding => finding.File.EndsWith("BEN.xml", StringComparison.Ordinal));

        Assert.Equal(2, finding.Line);
        Assert.Contains(message, finding.Message, StringComparison.Ordinal);
    }

    [Fact]
    public void A_running_foot_keeps_its_place_on_the_ground_at_the_units_own_speed()
    {
        const float Speed = 290;
        const float Step = 0.03f;
        Drawings.Register();
        AssetSource.Loader = new ContentFolder(OwnContent).Load;
        var figure = new SkeletonFigure(AssetSource.Load<SkeletonData>("ab_unit_maren", "MAREN")!);
        figure.State.SetAnimation(0, "RUN", loop: true);

        var places = new List<Vector2>();
        for (var i = 1; i <= 4; i++)
        {
            figure.Step(Step, newVisit: 0);
            // After step i the unit has run 290 * 0.03 * i = 8.7 * i. A foot on the ground goes
            // back by as much relative to the unit, so the sum stays put, give or take 1.5.
            places.Add((figure.Skeleton.FindBone("FOOT_F")!.Position / SkeletonData.UnitsPerPixel) + new Vector2(Speed * Step * i, 0));
        }

        Assert.All(places, place => Assert.InRange(Vector2.Distance(place, places[0]), 0, 1.5f), throwIfEmpty: true);
    }
}
