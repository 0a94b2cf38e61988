using static Veltrane.Model.ZVM_FIND_TARGET_TYPE;
using static Veltrane.Model.ZVM_UNIT_ROLE_TYPE;
using static Veltrane.Model.ZVM_UNIT_STYLE_TYPE;

namespace Veltrane.Client;

/// <summary>Explains styles, roles, targets and traits, and marks those of one unit.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_UNIT_INFOPOPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupUnitRoleInfo : Popup<ZVCPopupUnitRoleInfo>
{
    public List<ZVCUIComToggle> m_lstTopToggle = [];
    public List<SceneObject> m_lstPage = [];
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton? m_btnBG;
    public SceneObject m_objStyleCounter = null!;
    public SceneObject m_objStyleSoldier = null!;
    public SceneObject m_objStyleMechanic = null!;
    public SceneObject m_objStyleEtc = null!;
    public SceneObject m_objRoleStriker = null!;
    public SceneObject m_objRoleRanger = null!;
    public SceneObject m_objRoleSniper = null!;
    public SceneObject m_objRoleDefender = null!;
    public SceneObject m_objRoleSiege = null!;
    public SceneObject m_objRoleSupporter = null!;
    public SceneObject m_objRoleTower = null!;
    public SceneObject m_objAttackTypeGround = null!;
    public SceneObject m_objAttackTypeAir = null!;
    public SceneObject m_objAttackTypeAll = null!;
    public SceneObject m_objPatrol = null!;
    public SceneObject m_objSwingby = null!;
    public SceneObject m_objRespawnFreePos = null!;
    public SceneObject m_objRevenge = null!;
    public SceneObject m_objFury = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_UNIT_ROLE_INFO");

    public void OpenPopup(ZVMUnitData unitData) => OpenPopup(ZVMUnitTempletBase.Find(unitData.m_UnitID));

    public void OpenPopup(ZVMUnitTempletBase? unitTempletBase)
    {
        if (unitTempletBase is null)
        {
            Log.Error("unitTempletBase is null");
            return;
        }

        Mark(unitTempletBase);
        m_lstTopToggle[0].Select(true, bForce: true);
        OnClickTab(0);
        UIOpened();
    }

    public void OpenDefaultPopup()
    {
        Mark(null);
        UIOpened();
    }

    protected override void InitUI()
    {
        foreach (var (index, tab) in m_lstTopToggle.Index())
        {
            tab.SetbReverseSeqCallbackCall(true);
            ZVCUtil.SetToggleValueChangedDelegate(tab, _ => OnClickTab(m_lstTopToggle.FindIndex(static other => other.m_bSelect)));
            m_lstPage[index].SetActive(index == 0);
        }

        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetBindFunction(m_btnBG, Close);
    }

    void OnClickTab(int index)
    {
        for (var page = 0; page < m_lstPage.Count; page++)
        {
            m_lstPage[page].SetActive(page == index);
        }
    }

    void Mark(ZVMUnitTempletBase? unit)
    {
        var (style, role) = (unit?.m_ZVM_UNIT_STYLE_TYPE, unit?.m_ZVM_UNIT_ROLE_TYPE);
        m_objStyleCounter.SetActive(style == NUST_COUNTER);
        m_objStyleSoldier.SetActive(style == NUST_SOLDIER);
        m_objStyleMechanic.SetActive(style == NUST_MECHANIC);
        m_objStyleEtc.SetActive(style is not (null or NUST_COUNTER or NUST_SOLDIER or NUST_MECHANIC));
        m_objRoleStriker.SetActive(role == NURT_STRIKER);
        m_objRoleRanger.SetActive(role == NURT_RANGER);
        m_objRoleSniper.SetActive(role == NURT_SNIPER);
        m_objRoleDefender.SetActive(role == NURT_DEFENDER);
        m_objRoleSiege.SetActive(role == NURT_SIEGE);
        m_objRoleSupporter.SetActive(role == NURT_SUPPORTER);
        m_objRoleTower.SetActive(role == NURT_TOWER);
        m_objPatrol.SetActive(unit is { m_bTagPatrol: true });
        m_objSwingby.SetActive(unit is { m_bTagSwingby: true });
        m_objRespawnFreePos.SetActive(unit is { m_bRespawnFreePos: true });
        m_objRevenge.SetActive(unit is { m_bTagRevenge: true });
        m_objFury.SetActive(unit is { m_StopDefaultCoolTime: true });
        m_objAttackTypeAll.Hide();
        m_objAttackTypeGround.Hide();
        m_objAttackTypeAir.Hide();
        MarkOf(unit?.ShownTargetType)?.Show();
    }

    SceneObject? MarkOf(ZVM_FIND_TARGET_TYPE? target) =>
        target switch
        {
            NFTT_NEAR_ENEMY_LAND
            or NFTT_NEAR_ENEMY_LAND_RANGER_SUPPORTER_SNIPER_FIRST
            or NFTT_FAR_ENEMY_LAND
            or NFTT_FAR_ENEMY_LAND_BOSS_LAST
            or NFTT_ENEMY_BOSS_LAND
            or NFTT_NEAR_MY_TEAM_LAND
            or NFTT_NEAR_MY_TEAM_LOW_HP_LAND => m_objAttackTypeGround,
            NFTT_NEAR_ENEMY_AIR
            or NFTT_FAR_ENEMY_AIR
            or NFTT_FAR_ENEMY_AIR_BOSS_LAST
            or NFTT_ENEMY_BOSS_AIR
            or NFTT_NEAR_MY_TEAM_AIR
            or NFTT_NEAR_MY_TEAM_LOW_HP_AIR => m_objAttackTypeAir,
            >= NFTT_NEAR_ENEMY and <= NFTT_NEAR_MY_TEAM_LOW_HP => m_objAttackTypeAll,
            _ => null,
        };
}
