namespace Veltrane.Model;

/// <summary>Contents tags that switch table loaders to the newer shape of a column.</summary>
public enum DataFormatChangeTagType
{
    TEST_TAG = 0,
    OPEN_TAG = 1,
    OPEN_TAG_ATTENDANCE = 2,
    OPEN_TAG_EVENTPASS = 3,
    OPEN_TAG_GUILD_DUNGEON = 4,
    OPEN_TAG_PIECE = 5,
    OPEN_TAG_DIFFICULTY = 6,
    OPEN_TAG_DIVE = 7,
    AIR_UNIT = 8,
}
