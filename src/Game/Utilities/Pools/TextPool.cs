using Skyline.Engine.Ui.Elements;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of UI labels.</summary>
public sealed class TextPool : UiPool<Label>;
