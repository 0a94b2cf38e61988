namespace Veltrane.Client;

/// <summary>What opens a piece of the jukebox.</summary>
public enum ZVC_BGM_COND
{
    COLLECT_BACKGRUND,
    COLLECT_SKIN,
    COLLECT_UNIT,
    STAGE_CLEAR_TOTAL_CNT,
    COLLECT_ITEM_MISC,
    COLLECT_ITEM_INTERIOR,
}
