using static Veltrane.Client.ZVCDefineManager;

namespace Veltrane.Client;

/// <summary>A publisher's edition of the game. Its module and its build flags only make sense together, so this table sets both.</summary>
/// <param name="Name">As the command line and the file of addresses call it.</param>
/// <param name="Module">Makes the module on the object that carries it.</param>
/// <param name="SetFlags">Sets what differs from the edition without a publisher.</param>
public sealed record Edition(string Name, Func<SceneObject, ZVCPublisherModule> Module, Action SetFlags)
{
    public const string WithoutPublisher = "none";

    public static IReadOnlyList<Edition> All { get; } =
    [
        new(WithoutPublisher, static owner => owner.AddComponent<ZVCPMNone>(), static () => { }),
        new(
            "pirrek",
            static owner => owner.AddComponent<ZVCPMPirrek>(),
            static () =>
            {
                (DEFINE_PIRREK, DEFINE_PIRREK_SEA) = (true, true);

                // There it speaks English, unless the device knows better.
                new ZVCPMPirrek.LocalizationPirrek().SetDefaultLanage(ZVM_NATIONAL_CODE.NNC_ENG);
            }
        ),
        new(
            "jppc",
            static owner => owner.AddComponent<ZVCPMJPPC>(),
            static () => (DEFINE_JPPC, DEFINE_MV_PC, DEFINE_MV_PC_LIVE) = (true, true, true)
        ),
        new("steam", static owner => owner.AddComponent<ZVCPMSteamPC>(), static () => DEFINE_STEAM = true),
    ];

    /// <summary>None where nobody publishes under that name.</summary>
    public static Edition? Find(string name) => All.FirstOrDefault(edition => edition.Name == name);

    /// <summary>Makes the program this edition: once, before anything asks which it is.</summary>
    public void Choose()
    {
        (DEFINE_PIRREK, DEFINE_PIRREK_SEA, DEFINE_PIRREK_CHN, DEFINE_TL_GB) = (false, false, false, false);
        (DEFINE_MV_PC, DEFINE_MV_PC_TEST, DEFINE_MV_PC_STAGE, DEFINE_MV_PC_LIVE) = (false, false, false, false);
        (DEFINE_MVQOB, DEFINE_MVQOB_JP, DEFINE_STEAM, DEFINE_JPPC) = (false, false, false, false);
        SetFlags();
        ZVCPublisherModule.Factory = Module;
    }
}
