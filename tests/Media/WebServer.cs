using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;

namespace Pao.Tests;

/// <summary>A web server of this machine's own, on a free port, that answers by path.</summary>
sealed class WebServer : IDisposable
{
    readonly WebApplication app;

    public WebServer(Dictionary<string, Func<HttpContext, Task>> answers)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        app = builder.Build();
        app.Run(context =>
        {
            if (answers.TryGetValue(context.Request.Path, out var answer)) return answer(context);
            context.Response.StatusCode = 404;
            return context.Response.WriteAsync("nothing here");
        });
        app.StartAsync().Wait();
        Address = app.Urls.First();
    }

    public string Address { get; }

    public void Dispose() => app.DisposeAsync().AsTask().Wait();
}
