using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>A warfare played by hand, and plainly: every squad goes for the nearest enemy, and fights by itself.</summary>
sealed class Voyage(Road road, ZVMWarfareTemplet templet)
{
    /// <summary>Seconds of game time, battles included.</summary>
    const float LongestMap = 1800;

    readonly ZVMWarfareMapTemplet map = templet.MapTemplet!;
    long fought;

    public int Battles { get; private set; }

    public void Play()
    {
        var name = templet.m_WarfareStrID["ZVM_WARFARE_".Length..];
        road.EnterMap(name);
        road.LandSquads(name);
        var patience = road.Patience;
        road.Patience = LongestMap;
        road.Until(
            () =>
            {
                if (road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME && road.BattleState() == ZVM_GAME_STATE.NGS_PLAY)
                {
                    BeginBattle();
                }
                else if (ZVCPopupOKCancel.isOpen())
                {
                    road.Press(Key.Enter);
                }
                else if (!ZVCUIWarfareResult.IsInstanceOpen && WarfareSteps.HasTurn())
                {
                    Move();
                }

                return ZVCUIWarfareResult.IsInstanceOpen;
            },
            "the end of the map"
        );
        road.Patience = patience;
    }

    void BeginBattle()
    {
        if (road.Battle().GetGameData()!.m_GameUID is var battle && battle != fought)
        {
            (fought, Battles) = (battle, Battles + 1);
            road.FightAutomatically();
        }
    }

    void Move()
    {
        var units = ZVCWarfareGame.OpenedInstance!.m_unitMgr.Units.ToList();
        var enemies = units.Where(static unit => !unit.IsOurs && unit.Data.hp > 0).Select(unit => map.GetTilePosition(unit.TileIndex)).ToList();
        var ours = units.Where(static unit => unit.IsOurs && unit.Data.hp > 0).ToList();
        if (ours.Find(static unit => !unit.Data.isTurnEnd) is not { } squad || enemies.Count == 0)
        {
            road.Click("NextTurn");
            return;
        }

        var ship = ZVMUnitManager.GetUnitTempletBase(road.User.m_ArmyData.GetDeckShip(squad.Data.deckIndex)!.m_UnitID)!;
        var (reach, here) = (MovableTileSet.GetTileSet(ship.m_ZVM_UNIT_STYLE_TYPE), map.GetTilePosition(squad.TileIndex));
        var tiles = ZVCWarfareGame
            .GetZVMWarfareGameData()!
            .warfareTileDataList.Where(tile =>
                tile.tileType != ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE
                && ours.TrueForAll(one => one.TileIndex != tile.index)
                && reach.IsMovable(here, map.GetTilePosition(tile.index))
            )
            .ToList();
        if (tiles.Count == 0)
        {
            road.Click("NextTurn");
            return;
        }

        road.Sail(squad.TileIndex, tiles.MinBy(tile => enemies.Min(enemy => Distance(map.GetTilePosition(tile.index), enemy)))!.index);
    }

    static int Distance(TilePosition from, TilePosition to) => Math.Abs(from.X - to.X) + Math.Abs(from.Y - to.Y);
}
