using Skyline.Units;

namespace Skyline.Presentation.Animation;

/// <summary>Lets clips give the camera back to the player.</summary>
public sealed class AnimatorActionsSettings : IAnimatorChildsSettings
{
    public enum AnimatorAction
    {
        ResetGameCamera,
        CompleteCameraBlend,
    }

    public List<AnimatorAction> EnableActions { get; init; } = [];

    public List<AnimatorAction> DisableActions { get; init; } = [];

    public string EnableEvent { get; init; } = "";

    public string DisableEvent { get; init; } = "";

    public string EnableKey => EnableEvent;

    public string DisableKey => DisableEvent;

    public void Enable(IUnit? unit) => Run(EnableActions, unit?.Animator);

    public void Disable(IUnit? unit) => Run(DisableActions, unit?.Animator);

    private static void Run(List<AnimatorAction> actions, IUnitAnimator? animator)
    {
        if (animator is null)
        {
            return;
        }

        foreach (var action in actions)
        {
            if (action == AnimatorAction.ResetGameCamera)
            {
                animator.SetCameraToGameState();
            }
            else
            {
                animator.CompleteCameraBlend();
            }
        }
    }
}
