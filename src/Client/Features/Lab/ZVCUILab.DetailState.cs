/*
 * Names the lab's pages; SetState builds string keys from these names, so renaming one changes its
 * key.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUILab
{
    public enum LAB_DETAIL_STATE
    {
        LDS_INVALID,
        LDS_MENU,
        LDS_UNIT_ENHANCE,
        LDS_UNIT_LIMITBREAK,
        LDS_UNIT_SKILL_TRAIN,
    }
}
