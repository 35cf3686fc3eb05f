using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;

namespace Skyline.Guidance.Tutorials;

/// <summary>Marks a part of a screen that the meta tutorial watches or points at.</summary>
public sealed class TutorialTargetObjectView(TutorialTargetObjectTag tag) : Component
{
    private TutorialController? _tutorialController;

    public TutorialTargetObjectTag TargetObjectTag { get; } = tag;

    /// <summary>What the arrow points at; the view's own object unless another is set.</summary>
    public SceneObject Target
    {
        get => field ?? Object;
        init;
    }

    /// <summary>Plays while the arrow points here.</summary>
    public UiAnimator? Animation { get; init; }

    /// <summary>Has the tutorial evaluated again whenever the object is shown or hidden.</summary>
    public bool NotifyOnEnable { get; init; }

    /// <summary>A window that is shown outside the game has no controller.</summary>
    [Inject]
    public void Construct(TutorialController? tutorialController = null) =>
        (_tutorialController = tutorialController)?.RegisterTutorialObject(TargetObjectTag.ToString(), Object);

    public void PlayAnimation() => Animation?.Play();

    public void StopAnimation() => Animation?.StopAtStart();

    protected override void OnEnabled() => OnSwitched();

    protected override void OnDisabled() => OnSwitched();

    private void OnSwitched()
    {
        StopAnimation();
        if (NotifyOnEnable)
        {
            _tutorialController?.Update();
        }
    }
}
