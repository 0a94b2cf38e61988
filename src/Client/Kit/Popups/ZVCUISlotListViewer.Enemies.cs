using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCUISlotListViewer
{
    readonly List<ZVCDeckViewUnitSlot> m_lstEnemyCard = [];

    /// <param name="battleStrID">Of a stage, or of a dungeon that has none.</param>
    public void OpenDeckViewEnemySlotList(string battleStrID, string title, string desc)
    {
        if (ZVMEpisodeMgr.FindStageTempletByBattleStrID(battleStrID) is { } stage)
        {
            OpenDeckViewEnemySlotList(stage, title, desc);
        }
        else
        {
            OpenDeckViewEnemySlotList(ZVMDungeonManager.GetDungeonTempletBase(battleStrID), title, desc);
        }
    }

    public void OpenDeckViewEnemySlotList(ZVMStageTemplet? stage, string title, string desc) =>
        OpenDeckViewEnemySlotList(ZVMDungeonManager.GetEnemyUnits(stage), title, desc);

    public void OpenDeckViewEnemySlotList(ZVMDungeonTempletBase? dungeon, string title, string desc) =>
        OpenDeckViewEnemySlotList(ZVMDungeonManager.GetEnemyUnits(dungeon), title, desc);

    public void OpenDeckViewEnemySlotList(Dictionary<string, ZVCEnemyData>? enemies, string title, string desc)
    {
        if (enemies is not { Count: > 0 })
        {
            return;
        }

        Fill([], static _ => false);
        while (m_lstEnemyCard.Count < enemies.Count && ZVCDeckViewUnitSlot.GetNewInstance(m_grid.Object) is { } added)
        {
            added.Init(m_lstEnemyCard.Count);
            added.m_objMain.LocalScale = new Vector3(0.8f);
            m_lstEnemyCard.Add(added);
        }

        foreach (var (card, enemy) in m_lstEnemyCard.Zip(enemies.Values.Order(new ZVCEnemyData.CompNED())))
        {
            card.SetEnemyData(ZVMUnitManager.GetUnitTempletBase(enemy.m_UnitStrID), enemy);
            card.Object.Show();
        }

        Show(title, desc);
    }
}
