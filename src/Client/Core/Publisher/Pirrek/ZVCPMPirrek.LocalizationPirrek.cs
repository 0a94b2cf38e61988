/*
 * Chooses the game's first language and picks the right one from server texts that hold several.
 * The default set through SetDefaultLanage steers the first part: while it is English, the device
 * is asked for its language and the publisher's program is told of language changes. Reading JSON
 * texts and changing the font depend on the SEA country tag instead.
 */
using System.Text.Json;

namespace Veltrane.Client;

public sealed partial class ZVCPMPirrek
{
    /// <summary>One program for several countries: the device decides the first language, and the server writes texts in all of them.</summary>
    public sealed class LocalizationPirrek : ZVCPMLocalization
    {
        const string ThaiFont = "Noto Sans Thai";

        /// <summary>
        /// Names of the label objects that keep their font in ChangePatcherTextFont.
        /// </summary>
        static readonly string[] versions = ["PatchVersion", "AppVersion", "ProtocolVersion"];

        /// <summary>English stands for south-east Asia, where the device is asked.</summary>
        static ZVM_NATIONAL_CODE s_DefaultLanguage = ZVM_NATIONAL_CODE.NNC_SIMPLIFIED_CHINESE;

        static bool AsksDevice => s_DefaultLanguage == ZVM_NATIONAL_CODE.NNC_ENG;

        public static void OnResultSetSDK_Lang(bool bSuccess)
        {
            if (bSuccess)
            {
                Log.Debug("Pirrek OnResultSetSDK_Lang Success");
            }
            else
            {
                Log.Warn("Pirrek OnResultSetSDK_Lang Failed");
            }
        }

        public override void Init() => ForgetTranslations();

        public override bool UseDefaultLanguageOnFirstRun() => true;

        /// <summary>
        /// The conditions run in order: the device is asked only if AsksDevice holds, a blank
        /// answer is dropped, and the code must match a shipped language. If one of them fails, the
        /// default is returned; with simplified Chinese as default, the device is not even asked.
        /// </summary>
        public override ZVM_NATIONAL_CODE GetDefaultLanguage() =>
            AsksDevice
            && GQSDK.Instance.getSysLangue() is var code
            && !string.IsNullOrWhiteSpace(code)
            && ShippedLanguages.Find(code, CountryTagType.SEA, static step => Log.Debug(step), out _) is { } language
                ? language
                : s_DefaultLanguage;

        public override void SetDefaultLanage(ZVM_NATIONAL_CODE code) => s_DefaultLanguage = code;

        public override bool IsForceSelectPrevLangWhenNoServerTags() => AsksDevice;

        public override void SetPublisherModuleLanguage(ZVM_NATIONAL_CODE code)
        {
            if (AsksDevice)
            {
                // The result comes back as a report to OnResultSetSDK_Lang, which just logs it.
                GQSDK.Instance.setSDKLangue(ZVCStringTable.GetLanguageCode(code, false));
            }
        }

        public override bool UseTranslation() => IsIn(CountryTagType.SEA);

        /// <summary>
        /// Looks only at the outer braces, which is cheap: "{abc}" passes here and fails later in
        /// the parser, while "{" and an empty text do not pass.
        /// </summary>
        public override bool IsPossibleJson(string inputStr) => IsIn(CountryTagType.SEA) && inputStr.AsSpan().Trim() is ['{', .., '}'];

        /// <summary>Whoever wrote the text sees in the game what is wrong with it.</summary>
        public override string GetTranslationIfJson(string origin)
        {
            if (!IsPossibleJson(origin))
            {
                return origin;
            }

            try
            {
                using var texts = JsonDocument.Parse(origin);
                var key = ZVCStringTable.GetCurrLanguageCode();
                return texts.RootElement.TryGetProperty(key, out var text) ? text.ToString() : $"Cannot find key [{key}]";
            }
            catch (JsonException fault)
            {
                return fault.Message;
            }
        }

        public override void ChangePatcherTextFont()
        {
            if (!IsIn(CountryTagType.SEA) || ZVCStringTable.m_NationalCode != ZVM_NATIONAL_CODE.NNC_THAILAND)
            {
                return;
            }

            // Inactive labels are included, so that those shown later have the font too.
            foreach (var label in World.Roots.SelectMany(static root => root.GetComponentsBelow<Label>(withInactive: true)))
            {
                if (!versions.Contains(label.Object.Name))
                {
                    label.Font = Font.Find(ThaiFont);
                }
            }
        }
    }
}
