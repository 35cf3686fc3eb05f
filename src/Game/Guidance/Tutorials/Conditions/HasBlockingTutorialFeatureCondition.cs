using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Configuration.Features;

namespace Skyline.Guidance.Tutorials.Conditions;

/// <summary>Compares the feature flag of the blocking tutorial.</summary>
public sealed class HasBlockingTutorialFeatureCondition(bool isEnabled) : TutorialCondition
{
    private IGameFeaturesConfiguration _features = null!;

    [Inject]
    public void Construct(IGameFeaturesConfiguration features) => _features = features;

    protected override bool Check() => _features.IsBlockingTutorialEnabled == isEnabled;
}
