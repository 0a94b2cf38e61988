using static Veltrane.Client.ZVCUICollection.CollectionType;

namespace Veltrane.Client;

/// <summary>The collection: tabs that list everybody and everything there is, with how much of it the player has.</summary>
[ScreenLayout(Bundle, "ZVM_UI_COLLECTION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUICollection : SingleScreen<ZVCUICollection>
{
    const string Bundle = "ab_ui_zvm_ui_collection";

    /// <summary>The largest of the tabs.</summary>
    internal static readonly ScreenLayoutAttribute UnitTab = new(Bundle, "ZVM_UI_COLLECTION_UNIT", ZVCUIManager.eUIBaseRect.UIFrontCommon);

    /// <summary>By type. A tab is loaded at its first visit.</summary>
    readonly SceneObject?[] tabs = new SceneObject?[(int)CT_STORY + 1];
    CollectionType m_eCollectionType = CT_NONE;

    /// <summary>False once somebody has joined while another screen lay on top.</summary>
    bool m_bDataValid = true;

    public ZVCUICollectionRate m_ZVCUICollectionRate = null!;
    public SceneObject m_objContent = null!;
    public SceneObject m_objTeamUpDot = null!;
    public SceneObject m_objUnitDot = null!;

    /// <summary>By type.</summary>
    public List<ZVCUIComToggle> m_lstTab = [];

    public delegate void OnSyncCollectingData(CollectionType type, int iCur, int iTotal);

    public delegate void OnNotify(bool bNotify);

    public enum CollectionType
    {
        CT_NONE = -1,
        CT_TEAM_UP,
        CT_UNIT,
        CT_SHIP,
        CT_OPERATOR,
        CT_ILLUST,
        CT_STORY,
    }

    public override string MenuName => ZVCStringTable.GetString("SI_DP_COLLECTION");

    public override string GuideTempletID => "ARTICLE_SYSTEM_COLLETION";

    ICollectionTab? Current => m_eCollectionType == CT_NONE ? null : TabOf(tabs[(int)m_eCollectionType]);

    /// <param name="reserveUnitStrID">Whose profile opens on top; empty for none.</param>
    public void Open(CollectionType reserveType, string reserveUnitStrID)
    {
        Object.Show();
        var isClosed = reserveType == CT_NONE || (reserveType == CT_OPERATOR && !ZVCOperatorUtil.IsActive());
        ChangeState(isClosed ? CT_TEAM_UP : reserveType);
        ShowDots();
        UIOpened();
        OpenProfile(ZVMUnitManager.GetUnitTempletBase(reserveUnitStrID));
    }

    public ZVM_SHORTCUT_TYPE GetShortcutType() =>
        m_eCollectionType switch
        {
            CT_TEAM_UP => ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_TEAMUP,
            CT_UNIT => ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_UNIT,
            CT_SHIP => ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_SHIP,
            CT_OPERATOR => ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_OPERATOR,
            CT_ILLUST => ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_ILLUST,
            CT_STORY => ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_STORY,
            _ => ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION,
        };

    public static CollectionType TypeOf(ZVM_SHORTCUT_TYPE shortcut) =>
        shortcut switch
        {
            ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_TEAMUP => CT_TEAM_UP,
            ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_UNIT => CT_UNIT,
            ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_SHIP => CT_SHIP,
            ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_OPERATOR => CT_OPERATOR,
            ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_ILLUST => CT_ILLUST,
            ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_STORY => CT_STORY,
            _ => CT_NONE,
        };

    /// <summary>The profile of a kind of unit, ship or operator, at full growth.</summary>
    public static void OpenProfile(ZVMUnitTempletBase? unit)
    {
        switch (unit?.m_ZVM_UNIT_TYPE)
        {
            case null:
                break;
            case ZVM_UNIT_TYPE.NUT_SHIP:
                ZVCUICollectionShipInfo.Instance?.Open(ZVCUtil.MakeDummyUnit(unit.m_UnitID, bSetMaximum: true), ZVMDeckIndex.None);
                break;
            case ZVM_UNIT_TYPE.NUT_OPERATOR:
                ZVCUICollectionOperatorInfo.Instance?.Open(ZVCOperatorUtil.GetDummyOperator(unit, bSetMaximum: true));
                break;
            default:
                ZVCUICollectionUnitInfo.CheckInstanceAndOpen(ZVCUtil.MakeDummyUnit(unit.m_UnitID, bSetMaximum: true));
                break;
        }
    }

    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        if (eEventType != ZVMUserData.eChangeNotifyType.Add)
        {
            return;
        }

        m_bDataValid = !IsHidden;
        if (m_bDataValid)
        {
            Current?.Open();
        }
    }

    /// <summary>Called when a team's reward has been taken.</summary>
    public void OnRecvTeamCollectionRewardAck()
    {
        Current?.Refresh();
        ShowDots();
    }

    public override void UnHide()
    {
        base.UnHide();
        if (m_bDataValid)
        {
            Current?.Refresh();
        }
        else
        {
            Current?.Open();
        }

        m_bDataValid = true;
        ShowDots();
    }

    public override void OnBackButton()
    {
        base.OnBackButton();
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, bForce: false);
    }

    public override void CloseInternal()
    {
        ZVCUICollectionUnitInfo.CheckInstanceAndClose();
        ZVCUICollectionShipInfo.CheckInstanceAndClose();
        ZVCUICollectionOperatorInfo.CheckInstanceAndClose();
        Array.ForEach(tabs, static tab => TabOf(tab)?.Clear());
        ShowTab(CT_NONE);
        base.CloseInternal();
        ZVCScenManager.GetScenManager()?.m_ZVCMemoryCleaner?.UnloadObjectPool();
    }

    protected override void InitUI()
    {
        foreach (var (index, tab) in m_lstTab.Index())
        {
            ZVCUtil.SetToggleValueChangedDelegate(tab, _ => ChangeState((CollectionType)index));
        }

        m_lstTab[(int)CT_OPERATOR].Object.SetActive(!ZVCOperatorUtil.IsHide());
    }

    static ICollectionTab? TabOf(SceneObject? tab) => tab?.GetComponent<ICollectionTab>();

    void ChangeState(CollectionType type)
    {
        if (type == m_eCollectionType)
        {
            return;
        }

        tabs[(int)type] ??= Load(type);
        ShowTab(type);
        Current?.Open();
    }

    void ShowTab(CollectionType type)
    {
        m_eCollectionType = type;
        foreach (var (index, tab) in tabs.Index())
        {
            tab?.SetActive(index == (int)type);
            m_lstTab[index].Select(index == (int)type, bForce: true, bImmediate: true);
        }
    }

    SceneObject? Load(CollectionType type)
    {
        var asset = "ZVM_UI_COLLECTION_" + $"{type}"["CT_".Length..];
        var instance = ZVCAssetResourceManager.OpenInstance<Layout>(Bundle, asset, parent: m_objContent)?.m_Instant;
        switch (TabOf(instance))
        {
            case ZVCUICollectionTeamUp teams:
                teams.Init(m_ZVCUICollectionRate.SetData, m_objTeamUpDot.SetActive);
                break;
            case ZVCUICollectionUnitList units:
                units.Init(m_ZVCUICollectionRate.SetData);
                break;
            case ZVCUICollectionOperatorList operators:
                operators.Init(m_ZVCUICollectionRate.SetData);
                break;
            case ZVCUICollectionIllust pictures:
                pictures.Init(m_ZVCUICollectionRate.SetData);
                break;
            case ZVCUICollectionStory stories:
                stories.Init(m_ZVCUICollectionRate.SetData);
                break;
            case null:
                Log.Error($"Load Faile {type}, path{Bundle}, name{asset}");
                break;
        }

        SetupScrollRects(instance);
        return instance;
    }

    void ShowDots()
    {
        m_objUnitDot.SetActive(ZVCUnitMissionManager.HasRewardEnableMission());
        m_objTeamUpDot.SetActive(ZVCUICollectionTeamUp.HasRewardWaiting(ZVCScenManager.CurrentUserData()?.m_ArmyData));
    }
}
