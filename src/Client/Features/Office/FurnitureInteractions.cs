/*
 * Finds the interactions open to a character at a piece of furniture and registers one of them
 * with the character. The methods in the extension block are static and are called as members of
 * ZVCOfficeManager. CanPlayInteraction asks without registering anything, PlayInteraction picks
 * for one character, and TryPlayReactionInteraction does so for a whole group; both of these end
 * in RegisterOne. GetPossibleTemplets supplies the rows for common interactions, while reactions
 * are filtered on their own.
 */
using static Veltrane.Client.ZVCOfficeFurnitureInteractionTemplet;

namespace Veltrane.Client;

/// <summary>What a character may do with a piece of furniture, and which of it is chosen.</summary>
public static class FurnitureInteractions
{
    extension(ZVCOfficeManager)
    {
        public static bool IsActTarget(IOfficeCharacter? character, ActTargetType eActTargetType, IReadOnlyCollection<string>? ids) =>
            character is not null && ZVCOfficeManager.IsActTarget(character.UnitID, character.SkinID, eActTargetType, ids);

        // Neither side may have an interaction target yet, and the place of use must be clear.
        // PlayInteraction does not repeat these checks, so ask here first where they matter.
        public static bool CanPlayInteraction(IOfficeCharacter? character, IOfficeFurniture? furniture) =>
            character is not null
            && furniture is not null
            && character.m_OfficeBuilding.CanPlayInteraction()
            && !furniture.HasInteractionTarget()
            && !character.HasInteractionTarget()
            && !ZVCOfficeManager.IsFunitureInteractionPointBlocked(furniture, character.m_OfficeBuilding)
            && ZVCOfficeManager.GetPossibleTemplets(character, furniture, ActType.Common) is { Count: > 0 };

        public static bool PlayInteraction(IOfficeCharacter? character, IOfficeFurniture? furniture)
        {
            if (
                character is null
                || furniture is null
                || ZVCOfficeManager.GetPossibleTemplets(character, furniture, ActType.Common) is not { Count: > 0 } rows
            )
            {
                return false;
            }

            // The true below tells that suitable rows were found; whether one is registered is up
            // to the draw in RegisterOne.
            RegisterOne(rows, character, furniture);
            return true;
        }

        /// <summary>The player has touched the piece: everybody who has a reaction to it plays one.</summary>
        public static void TryPlayReactionInteraction(IOfficeFurniture? furniture, IEnumerable<IOfficeCharacter?>? lstCharacter)
        {
            if (lstCharacter is null || GetInteractionTempletList(furniture?.m_Templet, ActType.Reaction) is not { Count: > 0 } rows)
            {
                return;
            }

            // The ! marks rest on GetInteractionTempletList giving no rows when the piece or its
            // templet is null.
            Log.Debug("Try playing reaction : " + furniture!.m_Templet!.InteractionGroupID);
            foreach (var character in lstCharacter.OfType<IOfficeCharacter>())
            {
                // Filtered anew for each character, as conditions and movements depend on who
                // reacts. The furniture's own animation is not asked about here, unlike in
                // CheckInteractionPlay.
                var own = rows.FindAll(row =>
                    row.CheckUnitInteractionCondition(character) && ZVCAnimationEventManager.CanPlayAnimEvent(character, row.UnitAni)
                );
                RegisterOne(own, character, furniture);
            }
        }

        /// <summary>None where the piece has no rows of that kind at all.</summary>
        public static List<ZVCOfficeFurnitureInteractionTemplet>? GetPossibleTemplets(
            IOfficeCharacter character,
            IOfficeFurniture furniture,
            ActType type
        ) =>
            GetInteractionTempletList(furniture.m_Templet, type) is { Count: > 0 } rows
                ? rows.FindAll(row =>
                    row.CheckUnitInteractionCondition(character) && ZVCOfficeManager.CheckInteractionPlay(row, character, furniture)
                )
                : null;

        /// <summary>Whether character and furniture both have the movements for it.</summary>
        public static bool CheckInteractionPlay(
            ZVCOfficeFurnitureInteractionTemplet templet,
            IOfficeCharacter character,
            IOfficeFurniture furniture
        ) =>
            ZVCAnimationEventManager.CanPlayAnimEvent(character, templet.UnitAni)
            && (templet.InteriorAni.Length == 0 || ZVCAnimationEventManager.CanPlayAnimEvent(furniture.Actor, templet.InteriorAni));

        /// <summary>Whether a user of the piece would stand outside the room or in another piece.</summary>
        public static bool IsFunitureInteractionPointBlocked(IOfficeFurniture furniture, IOfficeBuilding building)
        {
            // A piece without an interaction point has no place that could be blocked.
            if (furniture.GetInteractionPoint() is not { } point)
            {
                return false;
            }

            var (x, y) = building.CellAt(point.Position);
            var floor = building.FloorMap;
            var isInside = x >= 0 && y >= 0 && x < floor.GetLength(0) && y < floor.GetLength(1);
            // The bounds are tested first, as floor[x, y] would throw outside them. In a map of 10
            // by 8, cell (10, 3) is blocked for being outside; a cell inside is clear if it holds
            // 0 or the piece's own m_uid.
            return !isInside || (floor[x, y] != 0 && floor[x, y] != furniture.m_uid);
        }
    }

    static void RegisterOne(List<ZVCOfficeFurnitureInteractionTemplet> rows, IOfficeCharacter character, IOfficeFurniture furniture)
    {
        // ActProbability is what the draw goes by; if PickRatio returns null, nothing is
        // registered.
        if (ZVCTempletUtility.PickRatio(rows, static row => row.ActProbability) is { } picked)
        {
            character.RegisterInteraction(furniture, picked);
        }
    }
}
