/*
 * Stages a skill at a given level and records its effects, so that two levels can be compared.
 * Watch builds the game, sets the skill level, begins the battle and plays the skill to the end of
 * the watch time. Damage is gathered from the sync packs as they are sent, buffs from the units
 * after each step, and the results are read from the properties afterwards.
 */
using ClientPacket.Game;
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>One unit uses a skill among wounded friends, close to enemies, and all that it does is noted.</summary>
sealed class SkillBattle : SquadBattle
{
    const int Level = 50;
    const float Landing = 1.5f;

    /// <summary>As long as a skill's fires, volleys and summons take.</summary>
    const float WatchTime = 5;

    short caster;

    /// <summary>Damage and healing in the unit's name, without what its buffs do.</summary>
    public float Amount { get; private set; }

    /// <summary>
    /// A set filled frame by frame also keeps buffs that have run out by the end, and holds a
    /// lasting one just once.
    /// </summary>
    public HashSet<(short Id, byte Level)> Buffs { get; } = [];

    /// <summary>
    /// The first unit whose master is the caster, or null when the skill summons nobody.
    /// </summary>
    public ZVMUnit? Summoned => m_listZVMUnit.Find(unit => unit.GetMasterUnitGameUID() == caster);

    public static SkillBattle Watch(string unit, ZVM_SKILL_TYPE skill, int skillLevel)
    {
        var battle = new SkillBattle();
        // The same seed for each battle keeps chance from passing for an effect of the skill
        // level.
        PerThreadRandom.Instance = new(1);
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_PVP_PRIVATE,
            m_MapID = ZVMMapManager.GetMapTempletByStrID("AB_MAP_NIGHT_STREET")!.m_MapID,
        };
        // The unit under watch comes first in the squad, and the code below relies on its index 0.
        var friends = new Squad("SHIP_LANTERN_1", Level, 0, unit, "BRAM", "MAREN", "TOBIN", "PIKE");
        friends.Fill(game.m_ZVMGameTeamDataA, ZVM_TEAM_TYPE.NTT_A1);
        (friends with { Units = ["DARIO", "BRAM", "HOB", "KITE", "PIKE"] }).Fill(game.m_ZVMGameTeamDataB, ZVM_TEAM_TYPE.NTT_B1);
        // The unit's data exists after Fill, and its level has to be set before the battle begins
        // with it.
        var data = game.m_ZVMGameTeamDataA.m_listUnitData[0];
        data.m_aUnitSkillLevel[data.GetUnitSkillIndex(data.GetUnitSkillTempletByType(skill)!.m_ID)] = skillLevel;
        battle.Begin(game);
        battle.Play(skill == ZVM_SKILL_TYPE.NST_HYPER ? "USN_HYPER" : "USN_SKILL1");
        return battle;
    }

    protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
    {
        foreach (
            var unit in cPacket_NPT_GAME_SYNC_DATA_PACK_NOT.gameSyncDataPack!.m_listGameSyncData.SelectMany(static one =>
                one.m_ZVMGameSyncData_Unit
            )
        )
        {
            var sync = unit.m_ZVMGameUnitSyncData!;
            Amount += sync.m_listDamageData.Where(one => one.m_GameUnitUIDAttacker == caster).Sum(static one => one.m_FinalDamage);
        }

        base.SendSyncDataPackFlush(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);
    }

    void Play(string state)
    {
        AwaitPlay();
        var (friends, enemies) = (m_ZVMGameData!.m_ZVMGameTeamDataA, m_ZVMGameData.m_ZVMGameTeamDataB);
        var unit = Deploy(friends, 0, -100);
        for (var place = 1; place < friends.m_listUnitData.Count; place++)
        {
            // At three tenths of their health the friends leave room for healing. They stand
            // behind the caster at -140, -180 and so on.
            Deploy(friends, place, -100 - (place * 40), health: 0.3f);
        }

        for (var place = 0; place < enemies.m_listUnitData.Count; place++)
        {
            Deploy(enemies, place, 60 + (place * 130));
        }

        // Must be known before the first Wait, which would otherwise stun the caster with the
        // rest.
        caster = unit.m_UnitDataGame.m_GameUnitUID;
        Wait(Landing);
        // Puts the unit straight into the skill's state instead of waiting for it to choose the
        // skill.
        unit.StateChange(state);
        Wait(WatchTime);
    }

    void Wait(float seconds)
    {
        for (var end = PlayTime + seconds; PlayTime < end; )
        {
            Step();
            Buffs.UnionWith(
                from unit in m_listZVMUnit
                from buff in unit.m_UnitSyncData.m_dicBuffData.Values
                where buff.m_MasterGameUnitUID == caster
                select (buff.m_BuffID, buff.m_BuffStatLevel)
            );
            // Renewed in each frame, so that friends, enemies and summoned units neither act nor
            // die and what is noted comes from the caster.
            foreach (var unit in m_listZVMUnit.Where(unit => unit.m_UnitDataGame.m_GameUnitUID != caster && !unit.IsBoss()))
            {
                unit.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, 1, applierUnit: null, bForceOverwrite: false, bServerOnly: false);
                unit.ApplyStatusTime(
                    ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL,
                    1,
                    applierUnit: null,
                    bForceOverwrite: false,
                    bServerOnly: false
                );
            }
        }
    }
}
