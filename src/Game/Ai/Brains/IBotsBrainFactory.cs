namespace Skyline.Ai.Brains;

/// <summary>Creates brains, each with a new id.</summary>
public interface IBotsBrainFactory
{
    IBotsBrain Create();
}
