using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCUIRectMove
{
    /// <summary>A place with a name, and how to get there.</summary>
    [LayoutRecord]
    public sealed class MoveInfo
    {
        public string Name = "";

        /// <summary>Applies all but the position.</summary>
        public bool bNoApplyAnchoredPosition;

        public Vector2 AnchoredPosition;
        public Vector2 SizeDelta;
        public Vector2 anchorMin = new(0.5f);
        public Vector2 anchorMax = new(0.5f);
        public Vector2 Pivot = new(0.5f);
        public Vector3 Scale = Vector3.One;

        /// <summary>Seconds; 0: at once.</summary>
        public float TrackTime;

        public TRACKING_DATA_TYPE TrackType = TRACKING_DATA_TYPE.TDT_SLOWER;
    }
}
