/*
 * Plays the interaction registered on the character, with furniture going before one with a
 * partner or alone. Begin chooses the animation and the side to face, Act queues its events, and
 * the base class's tick lasts until they are played.
 */
namespace Veltrane.Client;

/// <summary>Carries out the interaction that the character came for.</summary>
public sealed class BTOfficeInteraction : BTOfficeActionBase
{
    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        if (character is { CurrentFurnitureInteractionTemplet: { } use, CurrentInteractionTargetFurniture: { } piece })
        {
            return Use(character, piece, use);
        }

        if (character.CurrentUnitInteractionTemplet is not { } act)
        {
            // Neither kind is complete, so whatever is still registered is dropped before the task
            // fails.
            character.UnregisterInteraction();
            return false;
        }

        if (act.IsSoloAction)
        {
            return Act(character, act.ActorAni, looksLeft: null);
        }

        // The main actor and the target play different halves of the same row. He looks left when
        // the partner's X is smaller or equal.
        return character.CurrentUnitInteractionTarget is { } partner
            && Act(
                character,
                character.CurrentUnitInteractionIsMainActor ? act.ActorAni : act.TargetAni,
                looksLeft: character.Object.Position.X >= partner.Object.Position.X
            );
    }

    protected override void OnEnd() => m_Character?.SetPlayingInteractionAnimation(false);

    static bool Use(ZVCOfficeCharacter character, ZVCOfficeFuniture piece, ZVCOfficeFurnitureInteractionTemplet use)
    {
        // For a reaction, or a piece without an interaction point, he turns towards the piece by
        // comparing X; otherwise he takes over the piece's own orientation.
        var isBeside = use.eActType == ZVCOfficeFurnitureInteractionTemplet.ActType.Reaction || piece.GetInteractionPoint() is null;
        var looksLeft = isBeside ? character.Object.Position.X >= piece.Object.Position.X : piece.GetInvert();
        if (!Act(character, use.UnitAni, looksLeft))
        {
            return false;
        }

        // Starts only once the character's animation has been found, so the piece does not move
        // without him.
        piece.PlayAnimationEvent(use.InteriorAni);
        return true;
    }

    static bool Act(ZVCOfficeCharacter character, string scene, bool? looksLeft)
    {
        // Looked up before the flag is set, so an unknown name leaves the character untouched.
        if (ZVCAnimationEventManager.Find(scene) is not { } events)
        {
            return false;
        }

        character.SetPlayingInteractionAnimation(true);
        if (looksLeft is { } left)
        {
            character.Turn(left);
        }

        character.EnqueueAnimation(events);
        return true;
    }
}
