using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.World.Cars.Parts;
using Skyline.World.Roads;

namespace Skyline.World.Cars;

/// <summary>A car's blackboard: all that its driving states and the missions know about it.</summary>
public sealed class CarState
{
    private float _stopForce;
    private bool _isCrashed;

    /// <summary>Where all its rays start.</summary>
    public SceneObject RaycastAnchor { get; set; } = null!;

    public SceneObject Body { get; set; } = null!;

    public ICar? PursuedCar { get; set; }

    public SignalType CurrentSignal { get; set; } = SignalType.None;

    /// <summary>The signal of the coming turn.</summary>
    public SignalType NextSignal { get; set; } = SignalType.None;

    public PreferredLane PreferredLane { get; set; }

    /// <summary>When it last decided to stop for something close ahead.</summary>
    public double StopBeginningTime { get; set; } = double.NegativeInfinity;

    public Curve? StopForceProgression { get; set; }

    /// <summary>Until then it accelerates, whatever is ahead.</summary>
    public double ForceMoveCompleteTime { get; set; }

    public float GroundHeight { get; set; }

    /// <summary>The speed of the car ahead; 0 is no limit.</summary>
    public float CachedMaxVelocity { get; set; }

    public float InitialDistanceToNextPoint { get; set; }

    public Vector3 Position { get; set; }

    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    public Road CurrentRoad { get; set; } = null!;

    public Road? NextRoad { get; set; }

    public int CurrentLane { get; set; }

    /// <summary>The target of the requested or of the last lane change.</summary>
    public int CurrentChangeLane { get; set; }

    public int NextLane { get; set; }

    public double NextChangeLaneTime { get; set; }

    public bool ChangeLaneRequested { get; set; }

    public bool MaskWasUpdated { get; set; }

    /// <summary>Its road is closed to it, and it pulls over.</summary>
    public bool Parking { get; set; }

    /// <summary>The roadside is too short to park on.</summary>
    public bool MoveToOutput { get; set; }

    public bool ReachOutputPoint { get; set; }

    /// <summary>Its lane is closed to it, and it must leave the road at its end.</summary>
    public bool ForceTurn { get; set; }

    public bool IsCutscenePlaying { get; set; }

    /// <summary>The curve that it follows now.</summary>
    public BezierPath TurnPath { get; } = new();

    public ReactiveProperty<int> Health { get; } = new(0);

    public CarDetectors Detectors { get; set; } = null!;

    /// <summary>The speed before the stop force.</summary>
    public float PureVelocity { get; set; }

    public int MaxHealth { get; private set; }

    /// <summary>From 0 to 1: how hard a hero holds the car back.</summary>
    public float StopForce
    {
        get => Health.Value < 1 ? 1f : StopForceProgression?.Evaluate(_stopForce) ?? _stopForce;
        set => _stopForce = value;
    }

    public float Velocity
    {
        get => PureVelocity * (1f - Math.Clamp(StopForce, 0f, 1f));
        set => PureVelocity = value;
    }

    public bool IsCrashed
    {
        get => _isCrashed || Health.Value < 1;
        set => _isCrashed = value;
    }

    public Vector3 CurrentRoadOutput => CurrentRoad.GetOutputPosition(CurrentLane);

    /// <summary>From its front to the end of its lane; negative in a crossing.</summary>
    public float DistanceToLaneEnd => Vector3.Dot(CurrentRoadOutput - RaycastAnchor.Position, CurrentRoad.GetDirection(CurrentLane));

    public bool IsOnRoadside => CurrentLane >= CurrentRoad.RoadsideIndex;

    public bool HasPursuedCar => PursuedCar is not null;

    public void SetMaxHealth(int health) => MaxHealth = health;

    public void ResetHealth() => Health.Value = MaxHealth;

    public void Reset() => _isCrashed = ReachOutputPoint = ForceTurn = Parking = ChangeLaneRequested = MaskWasUpdated = false;

    /// <summary>The distance on the ground plane.</summary>
    public float DistanceTo(Vector3 point) => (point - Position).Flat().Length();
}
