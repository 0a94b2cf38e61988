namespace Veltrane.Model;

// What kind of battle it is, and what follows from that.
public partial class ZVMGame
{
    public static bool IsPVP(ZVM_GAME_TYPE gameType) =>
        gameType
            is ZVM_GAME_TYPE.NGT_PVP_RANK
                or ZVM_GAME_TYPE.NGT_ASYNC_PVP
                or (>= ZVM_GAME_TYPE.NGT_PVP_PRIVATE and <= ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC);

    public static bool IsPVE(ZVM_GAME_TYPE type) =>
        type
            is ZVM_GAME_TYPE.NGT_TRIM
                or (>= ZVM_GAME_TYPE.NGT_DEV and <= ZVM_GAME_TYPE.NGT_DIVE)
                or (>= ZVM_GAME_TYPE.NGT_TUTORIAL and <= ZVM_GAME_TYPE.NGT_RAID)
                or (>= ZVM_GAME_TYPE.NGT_RAID_SOLO and <= ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_BOSS);

    /// <summary>Whether two players fight at the same time.</summary>
    public static bool IsPVPSync(ZVM_GAME_TYPE type) =>
        type is ZVM_GAME_TYPE.NGT_PVP_RANK or ZVM_GAME_TYPE.NGT_PVP_PRIVATE or ZVM_GAME_TYPE.NGT_PVP_LEAGUE;

    public static bool IsGuildDungeon(ZVM_GAME_TYPE type) =>
        type is ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_ARENA or ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_BOSS;

    /// <summary>Whether units can be deployed automatically. This is not so in the training dungeons.</summary>
    public static bool CanUseAutoRespawnOnlyDungeon(ZVMUserData? cZVMUserData, int dungeonID) =>
        dungeonID is not (0 or (>= ZVMMain.DID_TRAINING_1 and <= ZVMMain.DID_TRAINING_5));

    public static bool CanUseAutoRespawnOnlyWarfare(ZVMUserData? userData, int warfareID) => warfareID != 0;

    public bool CanUseAutoRespawn(ZVMUserData? cZVMUserData) =>
        m_ZVMGameData?.m_ZVM_GAME_TYPE switch
        {
            ZVM_GAME_TYPE.NGT_DUNGEON or ZVM_GAME_TYPE.NGT_PHASE or ZVM_GAME_TYPE.NGT_TRIM => CanUseAutoRespawnOnlyDungeon(
                cZVMUserData,
                m_ZVMGameData.m_DungeonID
            ),
            ZVM_GAME_TYPE.NGT_WARFARE => CanUseAutoRespawnOnlyWarfare(cZVMUserData, m_ZVMGameData.m_WarfareID),
            ZVM_GAME_TYPE.NGT_TUTORIAL => false,
            _ => true,
        };

    public bool IsPVP() => m_ZVMGameData?.IsPVP() == true;

    public bool IsPVE() => m_ZVMGameData?.IsPVE() == true;

    /// <summary>NDT_INVALID without a dungeon.</summary>
    public ZVM_DUNGEON_TYPE GetDungeonType() =>
        m_ZVMDungeonTemplet is { } dungeon && IsPVE() ? dungeon.m_DungeonTempletBase.m_DungeonType : ZVM_DUNGEON_TYPE.NDT_INVALID;

    public bool CheckBossDungeon() => m_ZVMGameData is { m_bBossDungeon: true };

    /// <summary>The size at which a unit is shown at that depth.</summary>
    public float GetZScaleFactor(float fPosZ) => 1.05f - 0.001f * (fPosZ - (m_ZVMMapTemplet?.m_fMinZ ?? 0));

    /// <summary>-1: as the unit's own file has it.</summary>
    public float GetHyperBeginRatio(ZVM_TEAM_TYPE team) =>
        m_ZVMDungeonTemplet is null ? -1
        : IsBTeam(team) ? m_ZVMDungeonTemplet.m_fEnemyHyperCooltimeStartRatio
        : IsATeam(team) ? m_ZVMDungeonTemplet.m_fAllyHyperCooltimeStartRatio
        : -1;

    /// <summary>1 when the side's ship skills are ready at the start.</summary>
    public float GetShipSkillBeginRatio(ZVM_TEAM_TYPE team) => IsATeam(team) && m_ZVMGameData is { m_TeamASupply: >= 1 } ? 1 : 0;

    public bool IsBanUnit(int unitID) => m_ZVMGameData?.IsBanUnit(unitID) == true;

    public bool IsUpUnit(int unitID) => m_ZVMGameData?.IsUpUnit(unitID) == true;

    public bool IsBanShip(int shipGroupId) => m_ZVMGameData?.IsBanShip(shipGroupId) == true;

    public int GetBanShipLevel(int shipGroupId) => m_ZVMGameData?.GetBanShipLevel(shipGroupId) ?? 0;

    /// <summary>Gives a team the command of its operator's main skill. That of a banned operator starts on cooldown.</summary>
    public void AddTacticalCommand(ZVMGameTeamData? cZVMGameTeamData)
    {
        if (
            cZVMGameTeamData?.m_Operator is not { mainSkill: { } skill } commander
            || ZVMOperatorSkillTemplet.Find(skill.id) is not { m_OperSkillType: OperatorSkillType.m_Tactical } row
            || ZVMTacticalCommandManager.GetTacticalCommandTempletByStrID(row.m_OperSkillTarget) is not { } command
        )
        {
            return;
        }

        var data = new ZVMTacticalCommandData { m_TCID = command.m_TCID, m_Level = skill.level };
        if (m_ZVMGameData is { } game && game.IsPVP() && game.IsBanOperator(commander.id))
        {
            data.m_fCoolTimeNow = Math.Min(
                ZVMUnitStatManager.m_OperatorTacticalCommandPerBanLevel * game.GetBanOperatorLevel(commander.id),
                ZVMUnitStatManager.m_MaxOperatorTacticalCommandPerBanLevel
            );
        }

        cZVMGameTeamData.m_listTacticalCommandData.Add(data);
    }
}
