/*
 * Pairs people with furniture and with each other. Touching a piece, putting somebody down and
 * searching for something to do all narrow the room's pieces or characters to those that can take
 * part, and ZVCOfficeManager decides and starts the interaction. On entering,
 * PlayInteractionOnEnter does this for the whole room at once and sets people straight into their
 * places.
 */
using System.Numerics;

namespace Veltrane.Client;

// Who sits where, and who talks with whom.
public sealed partial class ZVCOfficeBuilding
{
    static int RoomEnterActRatePercent => ZVMCommonConst.Office.OfficeInteraction.RoomEnterActRatePercent;

    /// <summary>Somebody taps a piece: it reacts, and so do those nearby who have nothing else to do.</summary>
    public void TouchFurniture(long uid)
    {
        if (!m_dicFuniture.TryGetValue(uid, out var piece))
        {
            return;
        }

        piece.OnTouchReact();
        if (piece.Templet is { HasInteraction: true } row)
        {
            // Made a list before anything starts, so that the choice does not shift while people
            // become busy.
            var near = m_dicCharacter.Values.Where(one => !one.HasInteractionTarget() && IsInRange(one, piece, row.TargetRange)).ToList();
            ZVCOfficeManager.TryPlayReactionInteraction(piece, near);
        }
    }

    /// <summary>Marks the furniture that the carried character could use.</summary>
    public override void OnCharacterBeginDrag(ZVCOfficeCharacter character)
    {
        // Goes over all pieces, so marks left from an earlier drag are also put right.
        foreach (var piece in m_dicFuniture.Values)
        {
            piece.SetHighlight(ZVCOfficeManager.CanPlayInteraction(character, piece));
        }
    }

    /// <summary>Whoever is put down on a piece uses it.</summary>
    public override void OnCharacterEndDrag(ZVCOfficeCharacter character)
    {
        foreach (var piece in m_dicFuniture.Values)
        {
            piece.SetHighlight(false);
        }

        // Looked up by the cell under the character's feet, so a piece counts wherever it covers
        // the floor.
        var below = GetFurnitureFromPosition(character.Object.LocalPosition);
        if (ZVCOfficeManager.CanPlayInteraction(character, below))
        {
            ZVCOfficeManager.PlayInteraction(character, below);
        }

        if (ZVCDefineManager.DEFINE_USE_CHEAT && ZVCUtil.IsUsingSuperUserFunction())
        {
            ForceInteractions(character);
        }
    }

    /// <summary>
    /// Picks at random among the pieces in reach, or gives null if there are none. Pieces with a
    /// range of zero are never sought out, though somebody can still be put down on them.
    /// </summary>
    public override ZVCOfficeFuniture? FindInteractableInterior(ZVCOfficeCharacter character) =>
        OneOf(
            m_dicFuniture.Values.Where(piece =>
                piece.Templet is { TargetRange: > 0 } row
                && IsInRange(character, piece, row.TargetRange)
                && ZVCOfficeManager.CanPlayInteraction(character, piece)
            )
        );

    /// <summary>Nobody is stopped for a talk who just walks past the receptionist's desk.</summary>
    public override ZVCOfficeCharacter? FindInteractableCharacter(ZVCOfficeCharacter character) =>
        OneOf(
            m_dicCharacter.Values.Where(other =>
                !IsInTheWay(other) && ZVCOfficeManager.CanPlayInteraction(character, other, bIgnoreRange: false)
            )
        );

    /// <summary>When one comes in, life is under way: some sit, some talk, some are busy by themselves.</summary>
    void PlayInteractionOnEnter()
    {
        // Furniture comes first, then talks, then solo acts, each for those whom the earlier
        // rounds left free. The filters run as the loops advance, so whoever has just become a
        // partner is not asked again.
        foreach (var piece in m_dicFuniture.Values.Where(static piece => !piece.HasInteractionTarget() && IsLucky()))
        {
            // The condition itself starts the interaction: the search ends with the first one for
            // whom it succeeds, and he is the user.
            var user = m_dicCharacter.Values.FirstOrDefault(one =>
                ZVCOfficeManager.CanPlayInteraction(one, piece) && ZVCOfficeManager.PlayInteraction(one, piece)
            );
            PutInPlace(user);
        }

        foreach (var actor in m_dicCharacter.Values.Where(static one => !one.HasInteractionTarget() && IsLucky()))
        {
            // Range is ignored because both are set in place below and nobody has to walk.
            var partner = m_dicCharacter.Values.FirstOrDefault(other =>
                ZVCOfficeManager.CanPlayInteraction(actor, other, bIgnoreRange: true)
                && ZVCOfficeManager.PlayInteraction(actor, other, bIgnoreRange: true, bForceAlign: true)
            );
            if (partner is not null)
            {
                PutInPlace(actor);
                PutInPlace(partner);
            }
        }

        foreach (var character in m_dicCharacter.Values.Where(static one => !one.HasInteractionTarget() && IsLucky()))
        {
            if (OneOf(character.SoloInteractionCache) is { } act)
            {
                character.RegisterInteraction(act);
            }
        }

        // With a rate of 30, draws from 0 to 29 succeed. Each piece and each person draws anew.
        static bool IsLucky() => RandomGenerator.Range(0, 100) < RoomEnterActRatePercent;

        // Null, when nobody was found for a piece, does nothing.
        static void PutInPlace(ZVCOfficeCharacter? character) => character?.Object.LocalPosition = character.GetInteractionPosition();
    }

    /// <summary>For developers: whoever is put down beside others does at once what he can do with them.</summary>
    void ForceInteractions(ZVCOfficeCharacter character)
    {
        const float Beside = 100;
        // Waiting times are cleared on both sides, since either could forbid the interaction.
        character.ResetUnitInteractionCooltime();
        // The search around his own position can find the character himself, so he is left out.
        foreach (var other in GetCharactersInRange(character.Object.Position, Beside).Where(other => other != character))
        {
            other.ResetUnitInteractionCooltime();
            // Asked again for each neighbour, because an interaction begun with one may rule out
            // the next.
            if (ZVCOfficeManager.CanPlayInteraction(character, other, bIgnoreRange: false))
            {
                Log.Debug("DEBUG : Force interaction play");
                ZVCOfficeManager.PlayInteraction(character, other, bIgnoreRange: false, bForceAlign: false);
            }
        }
    }

    /// <summary>
    /// Compares squares, which spares the root; the edge counts as inside. With a range of 100,
    /// offsets of 60 and 80 give 10000 against 10000 and are in range.
    /// </summary>
    static bool IsInRange(ZVCOfficeCharacter character, ZVCOfficeFuniture piece, float range) =>
        Vector3.DistanceSquared(character.Object.LocalPosition, piece.Object.LocalPosition) <= range * range;

    /// <summary>
    /// Made a list so that the conditions run once for each candidate and the count is known before
    /// drawing.
    /// </summary>
    static T? OneOf<T>(IEnumerable<T> candidates)
        where T : class => candidates.ToList() is { Count: > 0 } list ? list[RandomGenerator.ArrayIndex(list.Count)] : null;
}
