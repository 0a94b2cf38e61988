namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    /// <summary>A publisher's mail may bring all its translations; the server's own name texts and their parameters.</summary>
    public static string GetFinalMailContents(string contents) =>
        ZVCPublisherModule.Localization.IsPossibleJson(contents)
            ? ZVCPublisherModule.Localization.GetTranslationIfJson(contents)
            : ZVCServerStringFormatter.TranslateServerFormattedString(contents);
}
