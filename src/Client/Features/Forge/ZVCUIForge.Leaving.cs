namespace Veltrane.Client;

// A roll that is not confirmed is lost by leaving its piece, so the player is asked.
public sealed partial class ZVCUIForge
{
    static bool HasRoll => ZVCScenManager.CurrentUserData()?.hasReservedEquipCandidate() == true;

    public override void OnBackButton() => Leave(Close);

    public override bool OnHomeButton()
    {
        if (HasRoll)
        {
            Leave(static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, true));
            return false;
        }

        return IsHiddenOptionEffectStopped();
    }

    internal static void AskToDiscardRoll(Action discarded, Action? kept)
    {
        var question =
            ZVCScenManager.CurrentUserData()?.hasReservedEquipTuningData() == true
                ? ZVCUtilString.GET_STRING_FORGE_TUNING_EXIT_CONFIRM
                : ZVCUtilString.GET_STRING_FORGE_SET_OPTION_TUNING_EXIT_CONFIRM;
        Prompts.AskText(question, Discard, () => kept?.Invoke());

        void Discard()
        {
            ZVCPacketSender.Send_ZVMPacket_Equip_Tuning_Cancel_REQ();
            discarded();
        }
    }

    void ConfirmExitTuning() =>
        Leave(m_ZVM_UI_FACTORY_SHORTCUT_MENU.MoveToCraft, () => m_ZVM_UI_FACTORY_SHORTCUT_MENU.SetData(m_ZVC_FORGE_TAB));

    void Leave(Action go, Action? stay = null)
    {
        if (!IsHiddenOptionEffectStopped())
        {
            stay?.Invoke();
        }
        else if (HasRoll)
        {
            AskToDiscardRoll(go, stay);
        }
        else
        {
            go();
        }
    }
}
