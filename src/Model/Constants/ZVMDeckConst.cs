/*
 * Fixed deck limits as get-only properties, plus one consistency check that reports through
 * ZVMTempletError.Add.
 */
namespace Veltrane.Model;

/// <summary>How many decks of each type a player may have.</summary>
public sealed class ZVMDeckConst
{
    public int DefaultRaidDeckCount { get; } = 3;

    public int MaxRaidDeckCount { get; } = 6;

    public int MaxNormalDeckCount { get; } = 10;

    public int MaxPvpDeckCount { get; } = 4;

    public int MaxDailyDeckCount { get; } = 20;

    public int MaxFriendDeckCount { get; } = 1;

    public int MaxPvpDefenceDeckCount { get; } = 1;

    public int MaxTrimingDeckCount { get; } = 3;

    public void Validate()
    {
        // Equal counts pass, as do the present 6 and 3, so a report appears only once one of these
        // two initial values is changed.
        if (MaxRaidDeckCount < DefaultRaidDeckCount)
        {
            ZVMTempletError.Add(
                $"[DeckConst] 레이드 소대의 최대 개수가 기본 소대 개수 보다 적음 minCount:{DefaultRaidDeckCount} maxCount:{MaxRaidDeckCount}"
            );
        }
    }
}
