namespace Skyline.Engine.Windows.Elements;

/// <summary>Hides whatever of the element's children reaches beyond its rectangle.</summary>
public sealed class ClipArea : ElementPart;
