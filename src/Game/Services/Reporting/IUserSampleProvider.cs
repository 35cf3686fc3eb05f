using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Services.Reporting;

/// <summary>Tells the random group of players that this installation belongs to.</summary>
public interface IUserSampleProvider
{
    UserSampleId Get();
}
