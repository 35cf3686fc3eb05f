using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Shared;

/// <summary>Belongs to the scenery: somebody who passes the time until a hero comes near, or something else makes him react.</summary>
internal sealed class Bystander(AnimatorTriggerInfo pastime, AnimatorTriggerInfo reaction) : Component
{
    private IPlayerProvider _playerProvider = null!;
    private double _next;

    public bool HasReacted { get; private set; }

    /// <summary>Metres from which he notices a hero.</summary>
    public float Attention { get; init; }

    /// <summary>Goes away when he reacts, as a sleeper's snoring does.</summary>
    public SceneObject? Accessory { get; init; }

    /// <summary>What is to be seen when he reacts.</summary>
    public ParticleEffect? Flourish { get; init; }

    /// <summary>Seconds after which he begins his pastime anew; 0 for one that lasts.</summary>
    public float Period { get; init; }

    /// <summary>Seconds before he begins it.</summary>
    public float Delay { get; init; }

    private UnitAnimator Animator => Object.Require<UnitAnimator>();

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    public void React()
    {
        if (HasReacted)
        {
            return;
        }

        HasReacted = true;
        Accessory?.IsActive = false;
        Flourish?.Play();
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsRelaxed, false);
        Animator.SetTrigger(reaction);
    }

    protected override void OnStarted()
    {
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsRelaxed, Period == 0f);
        _next = Runtime.Clock.GameTime + Delay;
    }

    protected override void OnFrame()
    {
        if (!HasReacted && _playerProvider is { IsPlayerExist: true, Player: { } hero }
            && Vector3.Distance(hero.Body.Position, Object.Position) < Attention)
        {
            Object.Rotation = Maths.LookRotation((hero.Body.Position - Object.Position).Flat());
            React();
        }
        else if (!HasReacted && Runtime.Clock.GameTime >= _next)
        {
            _next = Period > 0f ? _next + Period : double.PositiveInfinity;
            Animator.SetTrigger(pastime);
        }
    }
}
