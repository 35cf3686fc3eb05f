using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Rewards.Results;

/// <summary>The backdrop of the screens after a mission, in the colours of its outcome.</summary>
public sealed class MissionCompleteBackgroundView : Component
{
    public required Image BackgroundImage { get; init; }

    public required Material CompletedMaterial { get; init; }

    public required Material FailedMaterial { get; init; }

    public MissionCompleteType Type
    {
        set => BackgroundImage.Material = value == MissionCompleteType.Failed ? FailedMaterial : CompletedMaterial;
    }
}
