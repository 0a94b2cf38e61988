/*
 * Fills the panels of both sides, their HP gauges, the boss's skill cooldown and the deadline
 * buff. FindSides must run before the panels and gauges can show anything. SetUserInfoUI hands
 * dungeons to ShowDungeonSides and otherwise places the two teams by MyTeam. SetGageUI picks the
 * visible gauges by the kind of battle, and UpdateMainGage then feeds only those; both rely on the
 * gauge order fixed in MainGage.
 */
using static Veltrane.Client.ZVCUtilString;

namespace Veltrane.Client;

// The two sides at the top: who they are and how they stand. The player's own is on the left.
public partial class ZVCGameHud
{
    HudSidePanel? m_ZVM_UI_HUD_USER_LEFT;
    HudSidePanel? m_ZVM_UI_HUD_USER_RIGHT;

    /// <summary>In the order of <see cref="MainGage"/>.</summary>
    ZVCUIMainHPGage[] m_mainGages = [];
    ZVCUIMainSkillCool? m_ZVCUIMainSkillCoolRight;
    ZVCUIHudDeadlineBuff? m_ZVCUIHudDeadlineBuff;

    public int DeadlineBuffLevel { get; private set; }

    public void SetUserInfoUI(ZVMGameData cZVMGameData)
    {
        if (cZVMGameData.IsPVE())
        {
            ShowDungeonSides(cZVMGameData);
            return;
        }

        var (teamA, teamB) = (cZVMGameData.m_ZVMGameTeamDataA, cZVMGameData.m_ZVMGameTeamDataB);
        // Only NTT_B1 swaps the teams. Any other value of MyTeam leaves team A on the left.
        var (mine, theirs) = MyTeam == ZVM_TEAM_TYPE.NTT_B1 ? (teamB, teamA) : (teamA, teamB);
        m_ZVM_UI_HUD_USER_LEFT?.Show(mine.GetLeaderUnitData(), PlayerLine(mine));
        m_ZVM_UI_HUD_USER_RIGHT?.Show(
            IsFristUnitMain(GameType) ? theirs.GetFirstUnitData() : theirs.GetLeaderUnitData(),
            PlayerLine(theirs)
        );

        // The format follows the real team and not the side of the screen: a player in team B gets
        // the team B format on the left. The score is passed in each case, since string.Format
        // ignores arguments that a format does not mention.
        string PlayerLine(ZVMGameTeamData team) =>
            string.Format(
                GameType == ZVM_GAME_TYPE.NGT_PVP_PRIVATE ? ZVCStringTable.GetString("SI_INGAME_NAME_WITHOUT_SCORE")
                    : team == teamA ? GET_STRING_INGAME_TEAM_A_NAME_TWO_PARAM
                    : GET_STRING_INGAME_TEAM_B_NAME_TWO_PARAM,
                team.m_UserLevel,
                GetUserNickname(team.m_UserNickname, bOpponent: team == theirs),
                team.m_Score
            ) + (HasBannedShip(team, team == teamA ? ZVM_TEAM_TYPE.NTT_A1 : ZVM_TEAM_TYPE.NTT_B1) ? BannedShip : "");

        // It has begun with less HP: the gap in its bar is nobody's doing.
        bool HasBannedShip(ZVMGameTeamData team, ZVM_TEAM_TYPE type) =>
            ZVMGame.ApplyUpBanByGameType(cZVMGameData, type)
            && cZVMGameData.IsBanShip(ZVMUnitManager.GetUnitTempletBase(team.m_MainShip)?.m_ShipGroupID ?? 0);
    }

    static string BannedShip => $" <size=20><color=harm>{ZVCStringTable.GetString("SI_INGAME_SHIP_BANNED")}</color></size>";

    public void SetUserIconColor(bool bTeamA, Color color) =>
        (bTeamA ? m_ZVM_UI_HUD_USER_LEFT : m_ZVM_UI_HUD_USER_RIGHT)?.m_Icon.Color = color;

    /// <param name="fHP">From 0 to 1.</param>
    public void SetMainGage(bool bGageA, float fHP, bool bLong) => MainGage(bGageA, bLong)?.SetMainGage(fHP);

    public void SetRageMode(bool bRageMode, bool isMyTeam) =>
        Find<ZVCUIHudRageGage>(isMyTeam ? "ZVM_UI_HUD_USER_LEFT" : "ZVM_UI_HUD_USER_RIGHT")?.SetRageMode(bRageMode);

    public void SetDeadlineMode(int buffLevel, string updateBuffDesc)
    {
        // Kept apart from the widget, so the level can be read even where the layout has none.
        DeadlineBuffLevel = buffLevel;
        m_ZVCUIHudDeadlineBuff?.SetDeadlineBuffLevel(buffLevel, updateBuffDesc);
    }

    protected virtual void InitUI_LeaguePvp()
    {
        // Level and rage are set back here, because the HUD objects may still carry the last
        // battle's state.
        DeadlineBuffLevel = 0;
        m_ZVCUIHudDeadlineBuff = FindHidden("TIME_BUFF_BUTTON")?.GetComponent<ZVCUIHudDeadlineBuff>();
        SetRageMode(false, isMyTeam: true);
        SetRageMode(false, isMyTeam: false);
    }

    /// <summary>
    /// Not its own inverse: NTT_A2 gives NTT_B1, which gives NTT_A1. Values outside the four sides
    /// come back unchanged.
    /// </summary>
    protected static ZVM_TEAM_TYPE OtherSide(ZVM_TEAM_TYPE team) =>
        team switch
        {
            ZVM_TEAM_TYPE.NTT_A1 or ZVM_TEAM_TYPE.NTT_A2 => ZVM_TEAM_TYPE.NTT_B1,
            ZVM_TEAM_TYPE.NTT_B1 or ZVM_TEAM_TYPE.NTT_B2 => ZVM_TEAM_TYPE.NTT_A1,
            _ => team,
        };

    protected void ShowNames(bool areShown)
    {
        m_ZVM_UI_HUD_USER_LEFT?.m_lbName.Object.SetActive(areShown);
        m_ZVM_UI_HUD_USER_RIGHT?.m_lbName.Object.SetActive(areShown);
    }

    static void LoadUserIcon(ZVMGameData game)
    {
        // Covers the units SetUserInfoUI may put in the panels: both leaders, and the first units
        // in the game types that show those instead.
        foreach (var team in (ReadOnlySpan<ZVMGameTeamData>)[game.m_ZVMGameTeamDataA, game.m_ZVMGameTeamDataB])
        {
            HudSidePanel.Preload(team.GetLeaderUnitData());
            HudSidePanel.Preload(IsFristUnitMain(game.m_ZVM_GAME_TYPE) ? team.GetFirstUnitData() : null);
        }
    }

    void FindSides()
    {
        m_ZVM_UI_HUD_USER_LEFT = Find<HudSidePanel>("ZVM_UI_HUD_USER_LEFT");
        m_ZVM_UI_HUD_USER_RIGHT = Find<HudSidePanel>("ZVM_UI_HUD_USER_RIGHT");
        ShowNames(true);
        m_ZVCUIMainSkillCoolRight = Find<ZVCUIMainSkillCool>("ZVM_UI_HUD_MAIN_SKILL_COOL");
        // Inactive gauges must be included: leaving out a hidden one would shift the indexes that
        // MainGage and UpdateMainGage count on. Without the parent object the array is empty.
        m_mainGages = [.. Find("ZVM_UI_HUD_MAIN_GAGE")?.GetComponentsBelow<ZVCUIMainHPGage>(withInactive: true) ?? []];
    }

    /// <summary>
    /// Ours is 0 and theirs is 1, and the long gauges follow at 2 and 3, so the enemy's long gauge
    /// is 1 + 2 = 3. An index beyond the array gives null, which the callers skip.
    /// </summary>
    ZVCUIMainHPGage? MainGage(bool isOurs, bool isLong) => m_mainGages.ElementAtOrDefault((isOurs ? 0 : 1) + (isLong ? 2 : 0));

    void ShowDungeonSides(ZVMGameData game)
    {
        var (squad, enemies) = (game.m_ZVMGameTeamDataA, game.m_ZVMGameTeamDataB);
        // A raid squad may lack a leader, so its first unit stands in. Elsewhere a missing leader
        // leaves the panel without a unit, and a missing name leaves the line empty.
        var leader = squad.GetLeaderUnitData() ?? (IsRaid ? squad.GetFirstUnitData() : null);
        var leaderName = ZVMUnitManager.GetUnitTempletBase(leader)?.GetUnitName();
        m_ZVM_UI_HUD_USER_LEFT?.Show(
            leader,
            leaderName is null ? "" : string.Format(GET_STRING_INGAME_USER_A_NAME_TWO_PARAM, leader!.m_UnitLevel, leaderName)
        );

        var dungeon = m_GameClient?.GetDungeonTemplet();
        var boss = enemies.GetLeaderUnitData();
        // Outside waves the boss's level counts, or 0 without a boss. In waves a dive takes the
        // level of the first enemy unit if there is one, and the rest take the dungeon's level.
        var level =
            !IsWaves ? boss?.m_UnitLevel ?? 0
            : GameType == ZVM_GAME_TYPE.NGT_DIVE && enemies.GetFirstUnitData() is { } first ? first.m_UnitLevel
            : ZVMDungeonManager.GetDungeonLevel(game.m_DungeonID);
        // A non-empty m_BossUnitChangeName is a string key and overrides the unit's own name.
        var bossName = dungeon?.m_BossUnitChangeName is { Length: > 0 } key
            ? ZVCStringTable.GetString(key)
            : ZVMUnitManager.GetUnitTempletBase(boss)?.GetUnitName();
        // Waves show no unit on the right even if there is a boss; the boss then only changes the
        // text from a bare level to level and name.
        m_ZVM_UI_HUD_USER_RIGHT?.Show(
            IsWaves ? null : boss,
            boss is null
                ? string.Format(GET_STRING_LEVEL_ONE_PARAM, level)
                : string.Format(GET_STRING_INGAME_USER_B_NAME_TWO_PARAM, level, bossName)
        );
    }

    /// <summary>Against waves the enemy's gauge is the share of them that is still to be beaten.</summary>
    void SetGageUI()
    {
        // An ordinary battle shows both short gauges. Waves, when not a damage race, pair our long
        // gauge with the enemy's short one, and a damage race without waves shows only the enemy's
        // long one.
        MainGage(isOurs: true, isLong: false)?.SetMainGageVisible(!IsWaves && !IsDamageRace);
        MainGage(isOurs: false, isLong: false)?.SetMainGageVisible(!IsDamageRace);
        MainGage(isOurs: true, isLong: true)?.SetMainGageVisible(IsWaves);
        MainGage(isOurs: false, isLong: true)?.SetMainGageVisible(IsDamageRace);
    }

    void SetMainGageSkillCool(ZVMGameData game)
    {
        if (!game.IsPVP() && game.m_ZVMGameTeamDataB.GetLeaderUnitData() is { } boss)
        {
            m_ZVCUIMainSkillCoolRight?.SetUnitTemplet(ZVMUnitManager.GetUnitTemplet(boss.m_UnitID), boss);
        }
    }

    void UpdateMainGage(ZVCGameClient game, float fDeltaTime)
    {
        // GameData must be set before this is called; the enemy team is derived from it without a
        // null check.
        var (ours, theirs) = (game.GetLiveBossUnit(MyTeam), game.GetLiveBossUnit(GameData!.GetEnemyTeamType(MyTeam)));
        for (var index = 0; index < m_mainGages.Length; index++)
        {
            if (m_mainGages[index].IsVisibleMainGage())
            {
                m_mainGages[index].Update(fDeltaTime);
                // Even indexes are ours and odd ones theirs, matching MainGage. Hidden gauges are
                // neither updated nor given a unit.
                m_mainGages[index].SetUnit(index % 2 == 0 ? ours : theirs);
            }
        }

        // With no live enemy boss the cooldown display is not touched and keeps its last values.
        if (theirs is ZVCUnitClient boss)
        {
            m_ZVCUIMainSkillCoolRight?.SetUnitData(boss.GetSkillCoolRate(), boss.GetHyperSkillCoolRate());
        }
    }
}
