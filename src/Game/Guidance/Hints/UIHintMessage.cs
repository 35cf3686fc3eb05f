using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Guidance.Hints;

/// <summary>One floating hint.</summary>
public sealed class UIHintMessage : Component
{
    public required Label Text { get; init; }
}
