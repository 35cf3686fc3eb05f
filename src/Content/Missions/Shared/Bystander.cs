using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Shared;

/// <summary>Belongs to the scenery: somebody who passes the time until a hero comes near, and then falls on his back.</summary>
internal sealed class Bystander(AnimatorTriggerInfo pastime) : Component
{
    private const float Startling = 11f;

    private IPlayerProvider _playerProvider = null!;
    private bool _isStartled;

    private UnitAnimator Animator => Object.Require<UnitAnimator>();

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnStarted()
    {
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsRelaxed, true);
        Animator.SetTrigger(pastime);
    }

    protected override void OnFrame()
    {
        if (!_isStartled && _playerProvider is { IsPlayerExist: true, Player: { } hero }
            && Vector3.Distance(hero.Body.Position, Object.Position) < Startling)
        {
            _isStartled = true;
            Animator.SetAnimatorBool(UnitAnimatorUtility.IsRelaxed, false);
            Animator.SetTrigger(Triggers.Hit[CommonAnimations.KnockdownHit]);
        }
    }
}
