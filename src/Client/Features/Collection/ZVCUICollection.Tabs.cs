namespace Veltrane.Client;

public sealed partial class ZVCUICollection
{
    public enum CollectionType
    {
        CT_NONE = -1,
        CT_TEAM_UP,
        CT_UNIT,
        CT_SHIP,
        CT_OPERATOR,
        CT_ILLUST,
        CT_STORY,
    }
}
