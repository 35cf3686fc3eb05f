using Skyline.Engine.Animation;

namespace Skyline.Utilities.SceneTools;

/// <summary>Shows or hides an object below a bone for as long as an action plays.</summary>
public sealed class GameObjectEnableAnimationStateBehaviour(HumanBone targetBone, string gameObjectName, bool enable)
{
    public AnimatorAction AttachTo(AnimatorAction state) => state with
    {
        OnEnter = state.OnEnter + (animator => Set(animator, enable)),
        OnExit = state.OnExit + (animator => Set(animator, !enable)),
    };

    private void Set(Animator animator, bool isActive) => animator.GetBone(targetBone).FindDescendant(gameObjectName)?.IsActive = isActive;
}
