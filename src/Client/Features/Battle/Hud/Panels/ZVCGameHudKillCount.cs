/*
 * Puts a kill count into a string-table text on its label, grouping the digits of a number first.
 */
namespace Veltrane.Client;

public sealed class ZVCGameHudKillCount : Component
{
    public Label m_lbCount = null!;

    public void SetKillCount(long count) => SetKillCount($"{count:N0}");

    public void SetKillCount(string count) => m_lbCount.Text = ZVCStringTable.GetString("SI_DP_GAME_KILLCOUNT", count);
}
