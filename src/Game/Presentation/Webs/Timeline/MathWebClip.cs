using Skyline.Engine.Timeline;

namespace Skyline.Presentation.Webs.Timeline;

/// <summary>One phase of a strand on a timeline; the span's eases are its progress.</summary>
public sealed record MathWebClip(
    ClipSpan Span, WebState State, IMathWebData Behaviour, PositionLink? SpawnAnchor, PositionLink? ConnectionAnchor)
{
    public MathWebDirectorBehaviour CreateBehaviour() => new(State, Behaviour, SpawnAnchor, ConnectionAnchor, Span.Duration);
}
