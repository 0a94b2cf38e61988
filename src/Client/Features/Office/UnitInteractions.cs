using System.Numerics;

namespace Veltrane.Client;

/// <summary>What one character may do with another, and which of it is chosen.</summary>
public static class UnitInteractions
{
    extension(ZVCOfficeManager)
    {
        /// <summary>Whether the actor itself is free is the caller's to know.</summary>
        public static bool CanPlayInteraction(IOfficeCharacter? actor, IOfficeCharacter? target, bool bIgnoreRange) =>
            actor is not null
            && target is { IsInStateAI: true, m_fUnitInteractionCooltime: <= 0 }
            && actor != target
            && actor.m_OfficeBuilding.CanPlayInteraction()
            && !target.HasInteractionTarget()
            && ZVCOfficeManager.IsUnitInSameInteractionSkinGroup(actor, target)
            && ZVCOfficeManager.GetPossibleTemplets(actor, target, bIgnoreRange) is { Count: > 0 };

        public static bool PlayInteraction(IOfficeCharacter? actor, IOfficeCharacter? target, bool bIgnoreRange, bool bForceAlign)
        {
            if (actor is null || target is null || ZVCOfficeManager.GetPossibleTemplets(actor, target, bIgnoreRange) is not [_, ..] rows)
            {
                return false;
            }

            var row = rows[RandomGenerator.Range(0, rows.Count)];
            var (actorPos, targetPos) = (actor.Transform.LocalPosition, target.Transform.LocalPosition);
            if ((bForceAlign || row.AlignUnit) && !actor.m_OfficeBuilding.CalcInteractionPos(actor, target, out actorPos, out targetPos))
            {
                return false;
            }

            actor.RegisterInteraction(row, target, IsMainActor: true, actorPos);
            target.RegisterInteraction(row, actor, IsMainActor: false, targetPos);
            return true;
        }

        /// <summary>None where the actor does nothing with anybody.</summary>
        public static List<ZVCOfficeUnitInteractionTemplet>? GetPossibleTemplets(
            IOfficeCharacter actor,
            IOfficeCharacter target,
            bool bIgnoreRange
        )
        {
            var distance = Vector3.Distance(actor.Transform.LocalPosition, target.Transform.LocalPosition);
            return actor.UnitInteractionCache.Count == 0 ? null : [.. actor.UnitInteractionCache.Where(Fits)];

            bool Fits(ZVCOfficeUnitInteractionTemplet row) =>
                (bIgnoreRange || row.ActRange >= distance)
                && row.CheckUnitInteractionCondition(target, bTarget: true)
                && ZVCAnimationEventManager.CanPlayAnimEvent(target, row.TargetAni);
        }

        public static string GetSkinInteractionGroup(int skinID) => ZVCOfficeUnitInteractionTemplet.GetSkinGroup(skinID);

        public static bool IsUnitInSameInteractionSkinGroup(IOfficeCharacter actor, IOfficeCharacter target) =>
            ZVCOfficeManager.GetSkinInteractionGroup(actor.SkinID) == ZVCOfficeManager.GetSkinInteractionGroup(target.SkinID);
    }
}
