/*
 * Gives characters the short moves that the tasks share. All of them go through Play to
 * EnqueueAnimation, so a call only adds to the queue and returns before anything moves. Walk and
 * Run queue one straight line, while Move can search a path with ZVCAStar and queue one scene for
 * each leg. Start and end are fixed when a scene is queued, so whoever chains several must pass on
 * where the last one ends.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>What the tasks of the office queue for a character.</summary>
static class OfficeMoves
{
    /// <summary>In units of the room a second.</summary>
    public const float WalkSpeed = 150;

    extension(ZVCOfficeCharacter character)
    {
        public Vector3 Place => character.Object.LocalPosition;

        /// <summary>It may lie outside the floor.</summary>
        public OfficeFloorPosition Cell => character.m_OfficeBuilding.CalculateFloorPosition(character.Place, bClamp: false);

        // Start and end are the same, so only the facing changes.
        public void Turn(bool bLeft) => character.Play([OfficeScenes.Turn(bLeft)], character.Place, character.Place);

        // The position is passed in because scenes queued earlier may take the character away from
        // its present place before the wait begins.
        public void Wait(float time, Vector3 position, string idleAnimName = "") =>
            character.Play(OfficeScenes.DefaultIdleEvent(time, idleAnimName), position, position);

        /// <summary>Waits for the length of one idle movement.</summary>
        public void WaitAMoment() => character.Wait(character.GetAnimTime(ZVCASUIUnitIllust.eAnimation.SD_IDLE), character.Place);

        public void Walk(Vector3 from, Vector3 to, float speed = WalkSpeed, string animName = "") =>
            character.Play(OfficeScenes.DefaultWalkEvent(speed, animName), from, to);

        public void Run(Vector3 to, float speed, string animName = "") =>
            character.Play(OfficeScenes.DefaultRunEvent(speed, animName), character.Place, to);

        public void Play(List<ZVCAnimationEventTemplet> events, Vector3 from, Vector3 to) =>
            character.EnqueueAnimation(new ZVCAnimationInstance(character, character.m_OfficeBuilding.Object, events, from, to));

        /// <returns>False where there is no way.</returns>
        public bool Move(Vector3 endLocalPos, float speed, string animName = "")
        {
            if (character.Move(OfficeScenes.DefaultWalkEvent(speed, animName), endLocalPos, ignoreObstacles: false))
            {
                return true;
            }

            // Clamped as in the search, so that the log names the cell that was tried.
            var goal = character.m_OfficeBuilding.CalculateFloorPosition(endLocalPos, bClamp: true);
            Log.Warn($"From {character.Cell} to {goal} : path not found!");
            return false;
        }

        /// <summary>From cell to cell, a little beside their middles, and then to the very place.</summary>
        /// <returns>False where there is no way.</returns>
        public bool Move(List<ZVCAnimationEventTemplet> lstMoveEventTemplet, Vector3 endLocalPos, bool ignoreObstacles)
        {
            var at = character.Place;
            if (!ignoreObstacles)
            {
                var room = character.m_OfficeBuilding;
                var (start, end) = (room.CalculateFloorPosition(at, bClamp: true), room.CalculateFloorPosition(endLocalPos, bClamp: true));
                // Null means that the goal cannot be reached, and nothing has been queued by then.
                // A covered start or goal gives a path of one cell instead: the loop below adds
                // nothing, and a straight line remains.
                if (new ZVCAStar(room.FloorMap, start, end).GetPath(smoothen: true) is not { } path)
                {
                    return false;
                }

                // The last cell is left out, since the final leg goes to endLocalPos itself and
                // not to a random spot in that cell.
                foreach (var cell in path.SkipLast(1))
                {
                    var next = character.GetLocalPos(cell, bRandomize: true);
                    character.Play(lstMoveEventTemplet, at, next);
                    // The next leg has to start where this one ends, or the character would jump.
                    at = next;
                }
            }

            character.Play(lstMoveEventTemplet, at, endLocalPos);
            return true;
        }
    }
}
