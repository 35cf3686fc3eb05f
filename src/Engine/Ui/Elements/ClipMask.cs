namespace Skyline.Engine.Ui.Elements;

/// <summary>Clips the element's children to its rectangle.</summary>
public sealed class ClipMask : UiComponent;
