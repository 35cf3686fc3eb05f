/*
 * Builds a hero on a Walker, with dummies for the services around him, and drives him through real
 * skills and movement. The constructor wires animator, web anchors, skills, button tasks and
 * movement in an order where each finds what it needs, and it relies on a running Runtime.Current.
 * Press and Release keep a set of held buttons that is handed to the input every frame, from where
 * the task manager hears of them. Animator triggers are answered with the length of a real clip,
 * while a coroutine raises that clip's events to the registered listeners.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Life;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Content.Characters;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Movement;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Tests.Movement;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units.Bodies;
using Skyline.Units.Creation;
using Skyline.Utilities.Geometry;

namespace Skyline.Tests.Skills;

/// <summary>A hero with real movement, skills and buttons. His fake animator knows clip durations and raises their events.</summary>
public sealed class SkillHero
{
    /// <summary>
    /// Found once and shared by all heroes; the key is the trigger's name and its variant.
    /// </summary>
    private static readonly Dictionary<(string, int), SkeletalClip> Clips = FindClips();

    private readonly Walker _walker;
    private readonly IUnitFactory _factory = Dummy.Of<IUnitFactory>();
    private readonly HashSet<string> _pressed = [];
    private Action<string>? _listeners;

    public SkillHero(Vector3 position, UnitSkillsDecoder skills, string id = "Velkar")
    {
        _walker = new Walker(Walker.HeroSpeeds, position, id: id);
        Unit.Health = Unit.Object.Add<HealthSystem>();
        Unit.State.InitHealthLimit(100);
        Answer(nameof(IUnitAnimator.SetTrigger), (Func<AnimatorTriggerInfo, float>)Play);
        // The cast gives the untyped lambda a delegate type, which the Delegate parameter cannot
        // supply. The argument is itself a listener, hence the nested Action.
        Answer(nameof(IUnitAnimator.RegisterAnimatorEvent), (Action<Action<string>>)(listener => _listeners += listener));
        Answer(nameof(IUnitAnimator.UnregisterAnimatorEvent), (Action<Action<string>>)(listener => _listeners -= listener));
        // Has to be set before the container starts, because Services reads it when it installs
        // the bindings.
        Anchors = new WebPositionProvider(
            WebAnchorTuning.Create(Runtime.Current.Physics.Layers), Cameras,
            Dummy.Of<ICarChaseMissionConfiguration>((nameof(ICarChaseMissionConfiguration.MissionCarSearchDistance), 80f)));
        Skills = new ActiveSkillsManager(Unit, Container.Start(Runtime.Current, new Services(this)));

        // Walkers fill themselves, also the next one.
        Runtime.Current.Scenes.Injector = null;
        // The manager is put in place before the event is raised, so that whoever listens for the
        // finished build finds it.
        Dummy.Set(Unit.CombatManager, nameof(ICombatManager.ActiveSkills), Skills);
        Dummy.Raise(Unit.CombatManager, nameof(ICombatManager.OnBuildComplete));
        // Takes the first level of each decoded skill. A combo passes the filter whatever its
        // family, while other models pass only outside the fighting families.
        var models = skills.Decoder!.DecodedSkills.SelectMany(skill => skill.SkillLevels[0].ActiveSkills).Where(IsBasic).ToList();
        Tasks = new PlayerSkillTaskManager(Unit, Skills, models, skills.ActiveSkillsSequence, Dummy.Of<IAttackPowerConfiguration>());
        Dummy.Set(Unit.CombatManager, nameof(ICombatManager.SkillTaskManager), Tasks);
        // Connects buttons to skills: the states set by Press and Release reach the task manager
        // through this event.
        Input.States.OnSetState += Tasks.HandleEvent;
        // The movement manager hears of units through the factory's event, so it is constructed
        // before the spawn is raised; the other way round it would miss the hero.
        Runtime.Current.Scenes.Add(new SceneObject("Movement")).Add<UnitsMovementManager>().Construct(_factory);
        Dummy.Raise(_factory, nameof(IUnitFactory.OnSpawnUnit), Unit);
        // Repeats the press of each held family in every input phase. Press itself only adds to
        // the set, so a button goes down with the next frame, not at the call.
        Runtime.Current.On(FramePhase.Input, () =>
        {
            foreach (var family in _pressed)
            {
                Input.States.Press(family);
            }
        });
    }

    public StubUnit Unit => _walker.Unit;

    public IUnitBody Body => Unit.Body;

    public Vector3 Position => Body.Position;

    public ActiveSkillsManager Skills { get; }

    public PlayerSkillTaskManager Tasks { get; }

    public IWebRenderer Web { get; } = Dummy.Of<IWebRenderer>();

    public ICameraManager Cameras { get; } =
        Dummy.Of<ICameraManager>((nameof(ICameraManager.PlayerCamera), Dummy.Of<IThirdPersonCamera>()));

    public WebPositionProvider Anchors { get; }

    public IInputManager Input => _walker.Input;

    /// <summary>The skill that runs and the movement state, by the words that tell them apart.</summary>
    public string Doing => $"{Skills.RunningSkill?.TypeName.Replace("Skill", "") ?? "-"} {_walker.State}";

    /// <summary>Holds a button down until it is released.</summary>
    public void Press(string family) => _pressed.Add(family);

    /// <summary>
    /// Takes the family out of the set first, so that the next input phase does not press it again.
    /// Unlike a press, the release reaches the input at once.
    /// </summary>
    public void Release(string family)
    {
        _pressed.Remove(family);
        Input.States.Release(family);
    }

    /// <summary>Looks at a place from behind the hero.</summary>
    public void LookAt(Vector3 position)
    {
        var camera = Runtime.Current.Cameras.Output;
        // The place must differ from the collider's centre, as normalizing a zero vector gives
        // NaN.
        var direction = Vector3.Normalize(position - Body.ColliderCenter);
        camera.Position = Body.ColliderCenter - direction * 5f;
        camera.Rotation = Maths.LookRotation(direction);
        // The player camera is a dummy and knows nothing of the output camera, so its members are
        // set by hand. Position and Forward are plain values that stay as they are until the next
        // look, even when the hero moves on.
        Dummy.Set(Cameras.PlayerCamera, nameof(IThirdPersonCamera.Transform), camera.Object);
        Dummy.Set(Cameras.PlayerCamera, nameof(IThirdPersonCamera.Position), camera.Position);
        Dummy.Set(Cameras.PlayerCamera, nameof(IThirdPersonCamera.Forward), direction.ToHorizontalVector2().Normalized());
    }

    /// <summary>Holds the stick in a direction of the world and looks there.</summary>
    public void Steer(Vector2 direction)
    {
        // For a direction of length one the place lies 10 ahead and 1.5 below the collider's
        // centre, so the camera looks down by about 8.5 degrees.
        LookAt(Body.ColliderCenter + new Vector3(direction.X, -0.15f, direction.Y) * 10f);
        _walker.Steer(direction.X, direction.Y);
    }

    /// <summary>Holds the stick in a direction of the world, whatever the camera looks at.</summary>
    public void Hold(Vector2 direction) => _walker.Steer(direction.X, direction.Y);

    private static Dictionary<(string, int), SkeletalClip> FindClips()
    {
        // Different sets can share a trigger and variant. DistinctBy keeps the first of them,
        // since ToDictionary throws on a repeated key. Of each motion only the first clip counts.
        return new Cast().AnimationSets
            .SelectMany(static set => set.Actions)
            .Where(static action => action.Action is not null)
            .DistinctBy(static action => (action.Trigger, action.Variant))
            .ToDictionary(static action => (action.Trigger, action.Variant), static action => action.Action!.Motion.Clips[0]);
    }

    /// <summary>Traversal and the combo; the other fighting moves need the real game.</summary>
    private static bool IsBasic(ActiveSkillModel model) => model is ComboAttackSkillModel
        || model.SkillFamily is not
            (SkillFamilies.Attack or SkillFamilies.Shoot or SkillFamilies.Special or SkillFamilies.Gadget or SkillFamilies.Ultimate);

    private void Answer(string member, Delegate answer) => Dummy.Set(Unit.Animator, member, answer);

    private float Play(AnimatorTriggerInfo trigger)
    {
        // An unknown trigger throws, so a skill that asks for a missing animation fails its test
        // instead of going on with an invented length.
        if (!Clips.TryGetValue((trigger.ParameterName, trigger.ParameterValue), out var clip))
        {
            throw new ArgumentException($"No clip for {trigger}");
        }

        // The events follow over the coming frames, while the caller gets the full length right
        // away.
        Runtime.Current.Coroutines.Start(Tell(clip));
        return clip.Length;
    }

    /// <summary>
    /// Waits for each event's time counted from the trigger: started at game time 10, events at 0.2
    /// and 0.5 come at 10.2 and 10.5, on the first check at or after that time. A later trigger
    /// does not stop it, so the events of two clips can mix.
    /// </summary>
    private System.Collections.IEnumerator Tell(SkeletalClip clip)
    {
        var start = Runtime.Current.Clock.GameTime;
        foreach (var (time, name, _) in clip.Events.ToArray())
        {
            yield return Wait.Until(() => Runtime.Current.Clock.GameTime >= start + time);
            // Null as long as nobody is registered; the event is then dropped.
            _listeners?.Invoke(name);
        }
    }

    /// <summary>
    /// Supplies what the skills have injected. Cameras, input, web and anchors are the hero's own,
    /// so a test looks at the same objects that the skills use.
    /// </summary>
    private sealed class Services(SkillHero hero) : IInstaller
    {
        public void InstallBindings(Bindings bindings)
        {
            bindings.BindInstance(Dummy.Of<IConfigProviderService>()).AsSelf();
            bindings.BindInstance(hero.Cameras).AsSelf();
            bindings.BindInstance(hero.Input).AsSelf();
            bindings.BindInstance(Dummy.Of<IWebSpawner>((nameof(IWebSpawner.Spawn), hero.Web))).AsSelf();
            bindings.BindInstance(new SwingDebugSettings()).AsSelf();
            // The type argument binds the anchors under their interface; inferred from the
            // property, it would be the class.
            bindings.BindInstance<IWebPositionProvider>(hero.Anchors).AsSelf();
            bindings.BindInstance(Dummy.Of<IWebHandlesScanner>()).AsSelf();
        }
    }
}
