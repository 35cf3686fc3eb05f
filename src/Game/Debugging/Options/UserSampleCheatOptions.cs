/*
 * Shows the sample number that the provider returns, and hands a changed number to the cheat
 * setter as a UserSampleId.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Services.Reporting;

namespace Skyline.Debugging.Options;

/// <summary>Moves the player into another analytics sample.</summary>
[DebugCategory("Sample ", 17)]
public sealed class UserSampleCheatOptions(IUserSampleProvider provider, IUserSampleCheatSetter setter) : ICheatOptions
{
    [DebugOption("Sample")]
    public int Sample { get => provider.Get(); set => setter.Set(new UserSampleId(value)); }
}
