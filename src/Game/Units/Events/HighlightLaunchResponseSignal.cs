namespace Skyline.Units.Events;

/// <summary>Changes the highlight icon of the hero's sense.</summary>
public readonly record struct HighlightLaunchResponseSignal(HighlightType Response);
