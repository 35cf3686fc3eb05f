namespace Skyline.Engine.Windows.Elements;

/// <summary>Clips the element's children to its rectangle.</summary>
public sealed class ClipArea : ElementPart;
