/*
 * Decides whether and where two characters can meet, and sets off the animations after a party.
 * Meeting places are tested against the floor map, while party animations are chosen for each
 * character from those he can play.
 */
using System.Numerics;

namespace Veltrane.Client;

public abstract partial class ZVCOfficeBuildingBase
{
    /// <summary>Nobody sits down while the room is being furnished.</summary>
    public bool CanPlayInteraction() => ZVCUIOffice.OpenedInstance?.CanPlayInteraction ?? true;

    public bool CalcInteractionPos(IOfficeCharacter actor, IOfficeCharacter target, out Vector3 actorPos, out Vector3 targetPos)
    {
        (actorPos, targetPos) = (actor.Transform.LocalPosition, target.Transform.LocalPosition);
        // Both places are in the furniture root's local space, as the cell lookup expects. The
        // middle must be free as well as the two spots beside it.
        var (middle, tile) = ((actorPos + targetPos) / 2, m_fTileSize);
        var (left, right) = (middle + new Vector3(-tile, tile, 0), middle + new Vector3(tile, 1 - tile, 0));
        if (!IsFree(middle) || !IsFree(left) || !IsFree(right))
        {
            // Both results still hold where the two stand now.
            return false;
        }

        (actorPos, targetPos) = actor.Transform.Position.X <= target.Transform.Position.X ? (left, right) : (right, left);
        return true;

        // Left unclamped, so a place beyond the floor counts as blocked instead of being moved to
        // an edge cell.
        bool IsFree(Vector3 place) => IsPositionUnblocked(CalculateFloorPosition(place, bClamp: false));
    }

    /// <summary>Everybody does what one does after such a party, as far as he can.</summary>
    public void OnPartyFinished(ZVCOfficePartyTemplet? partyTemplet)
    {
        foreach (var character in m_dicCharacter.Values)
        {
            var known = partyTemplet
                ?.PartyEndAni.Select(ZVCAnimationEventManager.Find)
                .Where(events => ZVCAnimationEventManager.CanPlayAnimEvent(character, events))
                .ToList();
            // Without a templet, or with no animation he can play, a character carries on
            // undisturbed.
            if (known is { Count: > 0 })
            {
                character.StopAllAnimInstances();
                character.EnqueueAnimation(known[RandomGenerator.ArrayIndex(known.Count)]!);
            }
        }
    }
}
