using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Phases.Travel;

/// <summary>A template that a phase places at a spawn point.</summary>
/// <param name="GameObjectAssetId">The template.</param>
/// <param name="HideOnClose">If true, a marker stays until the mission is cleared; otherwise it disappears when its phase ends.</param>
public sealed record GameObjectTransformConfig(GameObjectAssetId GameObjectAssetId, bool HideOnClose = false);
