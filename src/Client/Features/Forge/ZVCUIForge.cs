namespace Veltrane.Client;

/// <summary>The anvil on which one piece of equipment is enchanted, tuned, or has its hidden option opened.</summary>
[ScreenLayout("ab_ui_zvm_ui_factory", "ZVM_UI_FACTORY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIForge : SingleScreen<ZVCUIForge>
{
    const int RelicLine = 3;

    static readonly IReadOnlyList<int> RESOURCE_LIST_FORGE =
    [
        ZVMMain.IMI_ITEM_MISC_TUNING_MATERIAL,
        ZVMMain.IMI_ITEM_MISC_SET_MATERIAL,
        ZVMMain.IMI_CREDIT,
        ZVMMain.IMI_QUARTZ,
    ];

    long m_LeftEquipUID;
    ZVC_FORGE_TAB m_ZVC_FORGE_TAB;

    public ZVCUIForgeEnchant m_ZVCUIForgeEnchant = null!;
    public ZVCUIForgeTuning m_ZVCUIForgeTuning = null!;
    public ZVCUIForgeHiddenOption m_ZVCUIForgeHiddenOption = null!;
    public ZVCUIInvenEquipSlot m_ZVCUIInvenEquipSlot = null!;
    public Image m_imgPiece = null!;
    public Label m_ZVM_UI_FACTORY_SUMMARY_TITLE = null!;
    public Label m_ZVM_UI_FACTORY_SUMMARY_NAME = null!;

    /// <summary>All that tells of the piece.</summary>
    public SceneObject m_ZVM_UI_FACTORY_LEFT = null!;

    public ZVCUIFactoryShortCutMenu m_ZVM_UI_FACTORY_SHORTCUT_MENU = null!;

    public enum ZVC_FORGE_TAB
    {
        NFT_ENCHANT,
        NFT_TUNING,
        NFT_HIDDEN_OPTION,
    }

    public override string MenuName =>
        m_ZVC_FORGE_TAB switch
        {
            ZVC_FORGE_TAB.NFT_TUNING => ZVCUtilString.GET_STRING_FORGE_TUNNING,
            ZVC_FORGE_TAB.NFT_HIDDEN_OPTION => ZVCUtilString.GET_STRING_FACTORY_HIDDEN_OPTION_TITLE,
            _ => ZVCUtilString.GET_STRING_FORGE,
        };

    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        m_ZVC_FORGE_TAB == ZVC_FORGE_TAB.NFT_ENCHANT ? DEFAULT_RESOURCE_LIST : RESOURCE_LIST_FORGE;

    public override string GuideTempletID =>
        m_ZVC_FORGE_TAB switch
        {
            ZVC_FORGE_TAB.NFT_TUNING => m_ZVCUIForgeTuning.ShowsSets ? "ARTICLE_EQUIP_SET_CHANGE" : "ARTICLE_EQUIP_TUNING",
            ZVC_FORGE_TAB.NFT_HIDDEN_OPTION => "ARTICLE_EQUIP_HIDDEN_OPTION",
            _ => "ARTICLE_EQUIP_ENCHANT",
        };

    /// <summary>In the order of the tabs.</summary>
    ForgePanel[] Panels => [m_ZVCUIForgeEnchant, m_ZVCUIForgeTuning, m_ZVCUIForgeHiddenOption];

    /// <param name="equipUID">0: the player chooses a piece.</param>
    /// <param name="setFilterOptions">With which the list of pieces opens.</param>
    public void Open(ZVC_FORGE_TAB eZVC_FORGE_TAB, long equipUID = 0, HashSet<ZVCEquipSortSystem.eFilterOption>? setFilterOptions = null)
    {
        m_setFilterOptions = [.. setFilterOptions ?? []];
        if (ZVCScenManager.CurrentUserData() is { m_EquipTuningCandidate: { } waiting } user && user.hasReservedEquipCandidate())
        {
            var notice = ZVCUtilString.GET_STRING_FORGE_TUNING_HAS_RESERVED_EQUIP_TUNING;
            Prompts.TellText(notice, () => MoveToReservedEquipTuning(waiting.equipUid));
        }
        else
        {
            Begin(eZVC_FORGE_TAB, equipUID);
        }
    }

    public ZVC_FORGE_TAB GetCurTab() => m_ZVC_FORGE_TAB;

    public bool IsHiddenOptionEffectStopped() => m_ZVCUIForgeHiddenOption.IsEffectStopped();

    public void SetTab(ZVC_FORGE_TAB eZVC_FORGE_TAB)
    {
        m_ZVC_FORGE_TAB = eZVC_FORGE_TAB;
        foreach (var (i, panel) in Panels.Index())
        {
            panel.Object.SetActive(i == (int)eZVC_FORGE_TAB);
        }

        m_ZVM_UI_FACTORY_SHORTCUT_MENU.SetData(eZVC_FORGE_TAB);
        SetLeftEquip(m_LeftEquipUID, bForce: true);
        UpdateUpsideMenu();
        PlaySpineAni();
        if (IsOpen)
        {
            TutorialCheck();
        }
    }

    /// <summary>Draws the piece anew, and keeps what the player has selected on it.</summary>
    public void ResetUI() => SetLeftEquip(m_LeftEquipUID, bForce: false);

    public override void UnHide()
    {
        base.UnHide();
        ResetUI();
        PlaySpineAni();
    }

    public override void RefreshPrices()
    {
        if (!m_bPlayingAni && IsHiddenOptionEffectStopped())
        {
            ResetUI();
        }
    }

    public override void OnCompanyBuffUpdate(ZVMUserData userData)
    {
        m_ZVM_UI_FACTORY_SHORTCUT_MENU.SetData(m_ZVC_FORGE_TAB);
        base.OnCompanyBuffUpdate(userData);
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_ZVCUIForgeTuning.Close();
        if (m_UIInventory is { IsDestroyed: false, IsOpen: true })
        {
            m_UIInventory.Close();
        }

        m_UIInventory = null;
    }

    protected override void InitUI()
    {
        m_ZVCUIForgeEnchant.InitUI();
        m_ZVCUIForgeTuning.InitUI(m_ZVCUIInvenEquipSlot.SetHighlightOnlyOneStatColor);
        m_ZVCUIForgeHiddenOption.InitUI();
        m_ZVM_UI_FACTORY_SHORTCUT_MENU.OnConfirmBeforeChangeToCraft(ConfirmExitTuning);
        ZVCUtil.SetEventTriggerDelegate(m_touchPanel, SkipAnimation);
        InitChoosing();
    }

    void Begin(ZVC_FORGE_TAB tab, long equipUID)
    {
        Object.Show();
        m_LeftEquipUID = equipUID;
        UpdateSelectedItemListToUnitEquip();
        SetTab(tab);
        UIOpened();
        TutorialCheck();
    }

    void MoveToReservedEquipTuning(long equipUID)
    {
        Begin(ZVC_FORGE_TAB.NFT_TUNING, equipUID);
        m_ZVCUIForgeTuning.MoveToTabBeingTuned();
    }

    /// <param name="bForce">The tab forgets what was selected on it.</param>
    void SetLeftEquip(long equipUID, bool bForce)
    {
        var piece = Holdings.Equip(equipUID);
        var kind = ZVMEquipTemplet.Find(piece?.m_ItemEquipID ?? 0);
        m_LeftEquipUID = kind is null ? 0 : equipUID;
        m_ZVM_UI_FACTORY_LEFT.SetActive(kind is not null);
        ShowChoosers();
        if (piece is not null && kind is not null)
        {
            m_ZVCUIInvenEquipSlot.SetData(piece);
            m_ZVCUIInvenEquipSlot.SetHighlightOnlyOneStatColor(m_ZVC_FORGE_TAB == ZVC_FORGE_TAB.NFT_HIDDEN_OPTION ? RelicLine : 0);
            m_imgPiece.Sprite = ZVCResourceUtility.GetOrLoadEquipIcon(kind);
            m_ZVM_UI_FACTORY_SUMMARY_TITLE.Text = ZVCUtilString.GetEquipPositionStringByUnitStyle(kind);
            m_ZVM_UI_FACTORY_SUMMARY_NAME.Text = ZVCUtilString.GetItemEquipNameWithTier(kind);
        }

        Panels[(int)m_ZVC_FORGE_TAB].SetLeftEquipUID(m_LeftEquipUID, bForce);
    }

    void TutorialCheck() =>
        ZVCTutorialManager.TutorialRequired(
            m_ZVC_FORGE_TAB switch
            {
                ZVC_FORGE_TAB.NFT_TUNING => TutorialPoint.FactoryTuning,
                ZVC_FORGE_TAB.NFT_HIDDEN_OPTION => TutorialPoint.FactoryHiddenOption,
                _ => TutorialPoint.FactoryEnchant,
            }
        );
}
