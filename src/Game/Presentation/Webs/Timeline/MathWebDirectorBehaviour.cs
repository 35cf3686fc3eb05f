namespace Skyline.Presentation.Webs.Timeline;

/// <summary>What a strand clip hands to the mixer while its timeline plays.</summary>
public sealed record MathWebDirectorBehaviour(
    WebState State, IMathWebData Behaviour, PositionLink? SpawnAnchor, PositionLink? ConnectionAnchor, float ClipDuration);
