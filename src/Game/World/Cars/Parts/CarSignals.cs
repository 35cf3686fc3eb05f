namespace Skyline.World.Cars.Parts;

/// <summary>The lamps that show one turn signal.</summary>
public sealed record CarSignals(SignalType Type, TurnSignalController Signals);
