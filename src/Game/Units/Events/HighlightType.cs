namespace Skyline.Units.Events;

/// <summary>What happens to the highlight icon.</summary>
public enum HighlightType
{
    OnHighlightIcon,
    PlayHighlightedAnimation,
    StopHighlightedAnimation,
    OffHighlightIcon,
}
