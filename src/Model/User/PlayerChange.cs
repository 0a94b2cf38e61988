namespace Veltrane.Model;

/// <summary>Changes that the client follows up with a request, an alarm or a refreshed screen.</summary>
public enum PlayerChange
{
    /// <summary>The plays left of a stage: every display of an entry limit.</summary>
    StagePlay,

    /// <summary>The eternium held: the alarm for a full supply has to be set anew.</summary>
    Zeroduze,

    /// <summary>A pending choice of command modules lost its ship: the server must be told to drop it.</summary>
    ShipOfModuleChoiceRemoved,

    /// <summary>Something about the missions, or whether one can be completed.</summary>
    Missions,

    /// <summary>The week's random missions have arrived.</summary>
    RandomMissions,
}
