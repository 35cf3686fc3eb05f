using Skyline.Metagame.Core.Configuration;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class ConfigurationViewTests
{
    /// <summary>The first reading patches the configuration for the whole run, which nothing made at the start may cause.</summary>
    [Fact]
    public void Making_a_view_reads_nothing()
    {
        var views = typeof(ConfigurationView).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(ConfigurationView)) && !type.IsAbstract)
            .ToList();

        Assert.NotEmpty(views);
        Assert.All(views, view => Make(view));
    }

    private static object Make(Type view)
    {
        var constructor = view.GetConstructors().Single();
        return constructor.Invoke([.. constructor.GetParameters().Select(parameter => Argument(parameter.ParameterType))]);
    }

    private static object Argument(Type contract) => contract == typeof(IGameConfigProvider)
        ? new Unready()
        : Make(contract.Assembly.GetTypes().Single(type => type.IsClass && type.IsAssignableTo(contract)));

    private sealed class Unready : IGameConfigProvider
    {
        public GameConfig Get() => throw new InvalidOperationException("The configuration is read too early.");
    }
}
