/*
 * Sends the character to a random unblocked cell that lies at least MinRange from where it stands,
 * by a named scene. Begin looks up the scene, has FarPlaces gather the cells that qualify, and
 * hands one of them to character.Move, whose result it returns. A missing name, an unknown scene
 * or a room without such a cell gives false.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Off to somewhere far away, by a scene such as that of somebody who vanishes and appears elsewhere.</summary>
public sealed class BTOfficeMoveFar : BTOfficeActionBase
{
    public SharedString MoveAnimEventName = "";

    /// <summary>In units of the room.</summary>
    public SharedFloat MinRange = 600;
    public SharedBool m_bIgnoreObstacle = false;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        if (MoveAnimEventName.Value.Length == 0)
        {
            Log.Error("BTOfficeMoveFar : has no warpAnimation!");
            return false;
        }

        if (ZVCAnimationEventManager.Find(MoveAnimEventName.Value) is not { } scene)
        {
            Log.Error($"BTWarp : animation {MoveAnimEventName.Value} not found!");
            return false;
        }

        var far = FarPlaces(room, character.Place);
        // The count is tested first, since there is nothing to draw from an empty list.
        return far.Count > 0 && character.Move(scene, far[ZVMRandom.Range(0, far.Count)], m_bIgnoreObstacle.Value);
    }

    List<Vector3> FarPlaces(ZVCOfficeBuildingBase room, Vector3 from)
    {
        var far = new List<Vector3>();
        for (var x = 0; x < room.m_SizeX; x++)
        {
            for (var y = 0; y < room.m_SizeY; y++)
            {
                var place = room.m_Floor.GetLocalPos(x, y);
                // Squares are compared, which saves a root: with a MinRange of 600 a cell counts
                // from 360000 on, exactly 600 included.
                if (room.IsPositionUnblocked(new(x, y)) && Vector3.DistanceSquared(place, from) >= MinRange.Value * MinRange.Value)
                {
                    far.Add(place);
                }
            }
        }

        return far;
    }
}
