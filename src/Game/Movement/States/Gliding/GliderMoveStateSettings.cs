namespace Skyline.Movement.States.Gliding;

/// <summary>The aerodynamics of a glide.</summary>
public sealed class GliderMoveStateSettings
{
    /// <summary>In metres per second.</summary>
    public float MaxSpeed { get; init; }

    /// <summary>Scales both drag and lift.</summary>
    public float AirDensity { get; init; }

    /// <summary>The drag coefficient when the air flows along the body's up axis.</summary>
    public float ShapeDragMinCoefficient { get; init; }

    /// <summary>The drag coefficient when the air flows across it.</summary>
    public float ShapeDragMaxCoefficient { get; init; }

    /// <summary>How fast the up vector banks while there is input, per second.</summary>
    public float UpVectorTurnSpeed { get; init; }

    /// <summary>How fast it returns to upright without input, per second.</summary>
    public float UpVectorResetSpeed { get; init; }

    /// <summary>The lift coefficient.</summary>
    public float WingsLift { get; init; }

    /// <summary>The constant thrust.</summary>
    public float BasePullForce { get; init; }

    /// <summary>Scales the force of a stick pushed down.</summary>
    public float DownPullForce { get; init; }

    /// <summary>The extra level thrust of a stick pushed up.</summary>
    public float InputPullForce { get; init; }

    /// <summary>Scales the gravity that acts on a level body on top of its own.</summary>
    public float GravityScale { get; init; }
}
