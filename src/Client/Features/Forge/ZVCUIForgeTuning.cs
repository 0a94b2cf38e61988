using static Veltrane.Client.ZVCUIForgeTuning.ZVC_TUNING_TAB;

namespace Veltrane.Client;

/// <summary>The two random options of a piece, how precise and which they are, and its set.</summary>
public sealed partial class ZVCUIForgeTuning : ForgePanel
{
    ZVC_TUNING_TAB m_ZVC_TUNING_TAB;
    int m_iSelectOptionIdx = 1;
    OnSelectSlot? dOnSelectSlot;

    public ZVCUIComToggle m_RefineToggleBtn = null!;
    public ZVCUIComToggle m_ChangeToggleBtn = null!;
    public ZVCUIComToggle m_SetOptionChangeToggleBtn = null!;

    /// <summary>What only one of the sub-tabs shows, in their order.</summary>
    public List<SceneObject> m_lstSubPanel = [];

    public List<ZVCUIForgeTuningOptionSlot> m_ZVM_UI_FACTORY_TUNING_OPTION_SLOT = [];
    public SceneObject m_AB_FX_UI_FACTORY_EQUIP_SLOT = null!;

    public delegate void OnSelectSlot(int option);

    public enum ZVC_TUNING_TAB
    {
        NTT_PRECISION,
        NTT_OPTION_CHANGE,
        NTT_SET_OPTION_CHANGE,
    }

    public bool ShowsSets => m_ZVC_TUNING_TAB == NTT_SET_OPTION_CHANGE;

    ZVCUIComToggle[] Toggles => [m_RefineToggleBtn, m_ChangeToggleBtn, m_SetOptionChangeToggleBtn];

    /// <param name="onSelectSlot">Hears which option is selected, 1 or 2.</param>
    public void InitUI(OnSelectSlot onSelectSlot)
    {
        dOnSelectSlot = onSelectSlot;
        foreach (var (i, toggle) in Toggles.Index())
        {
            toggle.SetbReverseSeqCallbackCall(true);
            ZVCUtil.SetToggleValueChangedDelegate(toggle, _ => OnClickTab((ZVC_TUNING_TAB)i));
        }

        InitOptions();
        InitSets();
    }

    public ZVC_TUNING_TAB GetCurTuningTab() => m_ZVC_TUNING_TAB;

    public int GetSelectOption() => m_iSelectOptionIdx;

    public void Close() => m_ZVC_TUNING_TAB = NTT_PRECISION;

    /// <summary>Goes to the tab of the roll that waits for the player's decision.</summary>
    public void MoveToTabBeingTuned()
    {
        m_iSelectOptionIdx = User.IsPossibleTuning(m_LeftEquipUID, 0) ? 1 : 2;
        SetTab(User.hasReservedEquipTuningData() ? NTT_OPTION_CHANGE : NTT_SET_OPTION_CHANGE, bForce: false);
    }

    /// <param name="slotID">The option, 1 or 2, for the effects that belong to one.</param>
    public void SetEffect(TuningEffect effectID, int slotID = 0)
    {
        var effect = effectID switch
        {
            TuningEffect.SetRolled => m_AB_FX_UI_FACTORY_SMALL_SLOT_AFTER,
            TuningEffect.OptionTaken or TuningEffect.SetTaken => m_AB_FX_UI_FACTORY_EQUIP_SLOT,
            _ => m_ZVM_UI_FACTORY_TUNING_OPTION_SLOT.ElementAtOrDefault(slotID - 1)?.m_objEffect,
        };
        if (effect is not null)
        {
            Flash(effect);
            var isRoll = effectID is TuningEffect.OptionRolled or TuningEffect.SetRolled;
            ZVCSoundManager.PlaySound(isRoll ? "FX_UI_UNIT_GET_MAIN" : "FX_UI_UNIT_GET_STAR", 1, 0, 0);
        }
    }

    protected override void Show(ZVMEquipItemData piece, ZVMEquipTemplet kind, bool bForce)
    {
        foreach (var (i, toggle) in Toggles.Index())
        {
            toggle.Select(i == (int)m_ZVC_TUNING_TAB, bForce: true);
            m_lstSubPanel[i].SetActive(i == (int)m_ZVC_TUNING_TAB);
        }

        m_ZVM_UI_FACTORY_TUNING_OPTION_SLOT.ForEach(slot => slot.Object.SetActive(!ShowsSets));
        if (ShowsSets)
        {
            UpdateUISetOptionChange(piece, kind);
        }
        else
        {
            ShowOptions(piece, kind, bForce);
        }

        dOnSelectSlot?.Invoke(ShowsSets ? -1 : m_iSelectOptionIdx);
    }

    /// <summary>A roll cannot be dealt with while the piece's wearer is away; the box leads home.</summary>
    static bool MayChange(ZVMEquipItemData piece)
    {
        var away = User.hasReservedEquipCandidate() ? ZVMItemManager.CanEnchantItem(User, piece) : ZVM_ERROR_CODE.NEC_OK;
        GoToHomeAfterImpossibleTuningPopupMsgBox(away);
        return away == ZVM_ERROR_CODE.NEC_OK;
    }

    static void GoToHomeAfterImpossibleTuningPopupMsgBox(ZVM_ERROR_CODE code)
    {
        if (code is ZVM_ERROR_CODE.NEC_FAIL_DIVE_DOING or ZVM_ERROR_CODE.NEC_FAIL_WARFARE_DOING)
        {
            Prompts.TellText(
                code == ZVM_ERROR_CODE.NEC_FAIL_DIVE_DOING
                    ? ZVCUtilString.GET_STRING_IMPOSSIBLE_TUNING_BY_DIVE
                    : ZVCUtilString.GET_STRING_IMPOSSIBLE_TUNING_BY_WARFARE,
                static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, true)
            );
        }
    }

    void ShowBill(List<(int, long)> prices) =>
        Bill.Show(m_lstCostSlot, prices, ZVCUIBaseSceneMenu.IsEventEnabled(ZVC_SCEN_BASE.eUIOpenReserve.Factory_Tunning));

    /// <summary>Asks before a waiting roll is dropped: the server keeps only one, of an option or of a set.</summary>
    void OnClickTab(ZVC_TUNING_TAB tab)
    {
        if (tab == NTT_OPTION_CHANGE ? User.hasReservedSetOptionData() : tab == NTT_SET_OPTION_CHANGE && User.hasReservedEquipTuningData())
        {
            ZVCUIForge.AskToDiscardRoll(() => SetTab(tab), Redraw);
        }
        else
        {
            SetTab(tab);
        }
    }

    /// <param name="bForce">The first option that the sub-tab can work on is selected.</param>
    void SetTab(ZVC_TUNING_TAB tab, bool bForce = true)
    {
        m_ZVC_TUNING_TAB = tab;
        ZVCUIManager.UpdateUpsideMenu();
        SetLeftEquipUID(m_LeftEquipUID, bForce);
    }
}
