namespace Veltrane.Client;

/// <summary>What every unit of both sides did. The viewer's side is on the left.</summary>
[ScreenLayout(ZVCUIResult.ASSET_BUNDLE_NAME, "ZVM_UI_RESULT_BATTLE_STATISTICS", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCUIBattleStatistics : Popup<ZVCUIBattleStatistics>
{
    readonly List<ZVCUIBattleStatisticsSlot> m_slotList = [];
    BattleData? m_battleData;
    Action? dOnClose;

    public ZVCUIBattleStatisticsSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public SceneObject m_contents = null!;
    public ZVCUIComToggle m_tgDps = null!;
    public Label m_txtPlayTime = null!;

    public override string MenuName => "전투 통계";

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public void Open(BattleData battleData, Action? onClose)
    {
        (m_battleData, dOnClose) = (battleData, onClose);
        Object.Show();
        m_tgDps.Select(false, bForce: true);
        ChangeToggleDPS(false);
        m_txtPlayTime.Text = $"{(int)battleData.playTime / 60:00}:{(int)battleData.playTime % 60:00}";
        UIOpened();
    }

    public void ChangeToggleDPS(bool bDps)
    {
        if (m_battleData is not { } data)
        {
            return;
        }

        List<UnitBattleData?> left = [data.mainShipA, .. Sorted(data.teamA, bDps)];
        List<UnitBattleData?> right = [data.mainShipB, .. Sorted(data.teamB, bDps)];
        m_slotList.ShowCopies(Math.Max(left.Count, right.Count), m_pfbSlot, m_contents);
        foreach (var (i, row) in m_slotList.Index())
        {
            row.m_slotA.SetData(left.ElementAtOrDefault(i), bDps ? data.maxDps : data.maxValue, bDps, isFirst: i == 0);
            row.m_slotB.SetData(right.ElementAtOrDefault(i), bDps ? data.maxDps : data.maxValue, bDps, isFirst: i == 0);
            var (bans, boosts) = (i > 0 && data.m_bBanGame, i > 0 && data.m_bUpUnitGame);
            row.m_slotA.MarkBan(data.m_bHideUpBanUITeamA ? null : left.ElementAtOrDefault(i), bans, boosts);
            row.m_slotB.MarkBan(right.ElementAtOrDefault(i), bans, boosts);
        }
    }

    public override void CloseInternal()
    {
        dOnClose?.Invoke();
        Object.Hide();
        m_battleData = null;
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        m_tgDps.OnValueChanged.Add(ChangeToggleDPS);
    }

    static IEnumerable<UnitBattleData> Sorted(List<UnitBattleData> team, bool bDps) =>
        team.OrderBy(row => bDps && row.recordData.playtime < 1)
            .ThenByDescending(row => bDps ? row.PerSecond(row.recordData.recordGiveDamage) : row.recordData.recordGiveDamage)
            .ThenBy(static row => (row.bLeader, row.bAssist, row.bSummon, row.UnitID));
}
