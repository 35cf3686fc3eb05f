namespace Skyline.Missions.Flow.Types;

/// <summary>Marks the settings of a mission's opening narrative.</summary>
public interface IMissionNarrativeConfig;
