namespace Skyline.Combat.Reactions;

/// <summary>The unit falls until it meets the ground.</summary>
public sealed class GravityLandReactionData : UnitReactionData;
