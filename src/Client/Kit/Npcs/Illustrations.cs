namespace Veltrane.Client;

/// <summary>What all who move an illustration on a screen do with it.</summary>
static class Illustrations
{
    public const string Idle = "IDLE";

    extension(SkeletonGraphic? illust)
    {
        public bool HasAnimation(string name) => illust?.Data?.FindAnimation(name) is not null;

        /// <returns>Whether it has that animation; if not, it goes straight to the loop.</returns>
        public bool PlayOnce(string name, string thenLoop)
        {
            var has = illust.HasAnimation(name);
            illust?.State?.SetAnimation(0, has ? name : thenLoop, loop: !has);
            if (has)
            {
                illust?.State?.AddAnimation(0, thenLoop, loop: true, delay: 0);
            }

            return has;
        }
    }

    public static PointerTriggers TriggersOf(SceneObject area) =>
        area.GetComponent<PointerTriggers>() ?? area.AddComponent<PointerTriggers>();

    public static void AnswerTouch(SkeletonGraphic illust, PointerTriggers triggers, Action answer)
    {
        illust.CatchesHits = false;
        triggers.Clear();
        triggers.Add(PointerEventKind.PointerDown, _ => answer());
    }
}
