/*
 * Puts floor, wall and background decorations on the surfaces they are made for. An id is first
 * turned into its table row or the office's default, and the second overload then hands the row to
 * the right plane, or to the background.
 */
namespace Veltrane.Client;

public sealed partial class ZVCOfficeBuilding
{
    /// <summary>An id that no table knows gives what the room came with.</summary>
    public void SetDecoration(int id, InteriorTarget target)
    {
        // The target only picks the default: an item that is found goes where its own Target says.
        // A tile has no default, so an unknown id changes nothing there.
        var office = ZVMCommonConst.Office;
        SetDecoration(
            ZVMItemMiscTemplet.FindInterior(id)
                ?? target switch
                {
                    InteriorTarget.Floor => office.DefaultFloorItem,
                    InteriorTarget.Wall => office.DefaultWallItem,
                    InteriorTarget.Background => office.DefaultBackgroundItem,
                    _ => null,
                }
        );
    }

    public void SetDecoration(ZVMOfficeInteriorTemplet? templet)
    {
        switch (templet)
        {
            case null:
                break;
            // Stands before the targets, so that the cases below meet decorations only.
            case { InteriorCategory: not InteriorCategory.DECO }:
                Log.Error("tried SetDecoration with non-deco interior");
                break;
            case { Target: InteriorTarget.Floor }:
                m_Floor.SetDecoration(templet);
                break;
            case { Target: InteriorTarget.Wall }:
                m_LeftWall.SetDecoration(templet);
                m_RightWall.SetDecoration(templet);
                break;
            case { Target: InteriorTarget.Background }:
                SetBackground(templet);
                break;
            default:
                Log.Error("Tile has no decoration!");
                break;
        }
    }
}
