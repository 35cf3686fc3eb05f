using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Cutscenes;

/// <summary>The cutscenes that the rules play by themselves.</summary>
public static class CutsceneIds
{
    /// <summary>Ends a chain of side missions.</summary>
    public static readonly GameObjectAssetId Phone = new("timeline_phone");
}
