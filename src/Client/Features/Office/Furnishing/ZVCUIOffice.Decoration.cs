namespace Veltrane.Client;

// TODO(ZVCUIOffice): furnishing, with its presets
public sealed partial class ZVCUIOffice
{
    void InitDecoration() { }

    /// <summary>A piece that is in hand goes back; another one may be taken.</summary>
    /// <returns>The mode that the room allows.</returns>
    Mode LeaveAndEnterSelection(Mode mode, int ID, long uid) => mode;

    void ShowDecoration(Mode mode) { }

    void OnBtnEditMode() => Prompts.Say("SI_DP_COMING_SOON_SYSTEM");

    void OnBtnWarehouse() => Prompts.Say("SI_DP_COMING_SOON_SYSTEM");

    void CancelPreview() => ChangeMode(Mode.Normal);
}
